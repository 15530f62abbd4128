import { ZembaVideoBuyTogetherContainer } from '../../../src/content_blocks'
import { failing, waiting } from '../playStates'
import type { Specimens } from '../specimen'

const item = (productId: string) => ({ productId })

export const specimens: Specimens = {
  'three products of a video': (
    <ZembaVideoBuyTogetherContainer
      showcaseTitle="Monte seu cantinho do café"
      videoUrl="https://www.youtube.com/watch?v=video3"
      videoDescription="Veja como preparar um espresso em casa com os produtos do vídeo."
      descriptionUrl="https://blog.loja.example/cafe"
      descriptionLinkTitle="ler a receita"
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
  'nothing while they load, and nothing for one product alone': (
    <>
      <ZembaVideoBuyTogetherContainer>{[item('1291300'), item(waiting)]}</ZembaVideoBuyTogetherContainer>
      <ZembaVideoBuyTogetherContainer>{[item('1291300'), item(failing)]}</ZembaVideoBuyTogetherContainer>
    </>
  ),
}
