/*
 * Shows the video showcase whose products are bought together, with three products, with two, and
 * while one can't be had. The container gets plain objects with a product id as its children, not
 * elements, and the rest comes from what those ids lead to.
 */
import { ZembaVideoBuyTogetherContainer } from '../../../src/content_blocks'
import { failing, waiting } from '../playStates'
import type { Specimens } from '../specimen'

/**
 * Wraps an id in the shape that the container expects of a child.
 */
const item = (productId: string) => ({ productId })

/**
 * In the last specimen the second id is `waiting` or `failing`, so just one real product remains
 * beside it.
 */
export const specimens: Specimens = {
  'three products of a video': (
    <ZembaVideoBuyTogetherContainer
      showcaseTitle="Monte seu kit de treino"
      videoUrl="https://www.youtube.com/watch?v=1291100"
      videoDescription="Veja como o relógio e o fone acompanham a sua corrida."
      descriptionUrl="https://blog.loja.example/corrida"
      descriptionLinkTitle="ler as dicas"
      productListTitle="Produtos do vídeo"
    >
      {[item('1291000'), item('1291100'), item('1291200')]}
    </ZembaVideoBuyTogetherContainer>
  ),
  'one of three sold out': (
    <ZembaVideoBuyTogetherContainer showcaseTitle="Cinema em casa">
      {[item('1292000'), item('1292014'), item('1292111')]}
    </ZembaVideoBuyTogetherContainer>
  ),
  'two products': (
    <ZembaVideoBuyTogetherContainer showcaseTitle="Leve os dois">
      {[item('1291300'), item('1291201')]}
    </ZembaVideoBuyTogetherContainer>
  ),
  'a spinner while they load, and nothing for one product alone': (
    <>
      <ZembaVideoBuyTogetherContainer>{[item('1291300'), item(waiting)]}</ZembaVideoBuyTogetherContainer>
      <ZembaVideoBuyTogetherContainer>{[item('1291300'), item(failing)]}</ZembaVideoBuyTogetherContainer>
    </>
  ),
}
