/*
 * Builds a gift guide as a flat list of blocks, in which questions and results refer to one
 * another by blockId. Each answer names the block that comes next, and a result ends the path with
 * a picture, a text and a carousel of products. The results draw on the catalogue by department,
 * so their products follow its order.
 */
import { productsOf } from '../catalogue/products'
import { productItem } from './blocks'
import type { Edition } from './edition'

/**
 * The second part must be the blockId of a question or a result in the list; the type is a plain
 * string, so a misspelt one still compiles.
 */
type Answer = [answer: string, next: string]
/** Every seventh product of a department, so that its kinds are mixed. */
const mixed = (department: string) =>
  productsOf(department)
    .filter((_product, index) => index % 7 === 0)
    .slice(0, 8)

/**
 * Answers are numbered from 1 within their block, so the second answer of 'quem' gets the _id
 * quem-2.
 */
const question = (blockId: string, text: string, ...answers: Answer[]) => ({
  blockId,
  type: 'wizard-question-block',
  question: text,
  children: answers.map(([answer, nextBlock], index) => ({
    _id: `${blockId}-${index + 1}`,
    answer,
    nextBlock,
  })),
})

/** Three questions that lead to a present for a person. */
export function playWizard({ draw }: Edition) {
  // The department drives both the link and the carousel, while blockId is just the target for
  // answers and may differ from it: 'tela' shows 'tv-e-video'. The carousel takes the products at
  // positions 0, 7, 14 and so on, up to eight; a department of 20 yields three.
  const result = (
    blockId: string,
    titleText: string,
    department: string,
    shapes: string[],
    description: string,
  ) => ({
    blockId,
    type: 'wizard-final-block',
    beforeTitleText: 'O presente certo é',
    titleText,
    description,
    imageApp: draw.scene(shapes, { size: [750, 560] }),
    callToAction: 'ver mais ideias',
    linkUrl: `categoria/${department}`,
    shareMessage: `O guia de presentes me indicou ${titleText}. Faça o seu:`,
    children: [
      {
        _id: `${blockId}-produtos`,
        type: 'zemba-carousel',
        showcaseTitle: 'Escolhidos para você',
        children: mixed(department).map(productItem),
      },
    ],
  })
  // Paths differ in length. A child leads from 'quem' straight to 'brinquedo'; the other answers
  // go on to 'domingo', and from there the sofa asks a third question before 'leitura' or 'tela'.
  // The links run forward only, so no path can loop.
  return {
    type: 'wizard',
    imageApp: draw.banner(['gift'], 'Que presente eu dou?', 'responda e descubra', { size: [750, 190] }).big,
    children: [
      question(
        'quem',
        'Para quem é o presente?',
        ['Uma criança', 'brinquedo'],
        ['Alguém da família', 'domingo'],
        ['Um amigo ou colega', 'domingo'],
        ['Para mim mesmo, que eu mereço', 'domingo'],
      ),
      question(
        'domingo',
        'O que essa pessoa faz num domingo de folga?',
        ['Cozinha para todo mundo', 'cozinha'],
        ['Sai para se mexer', 'esporte'],
        ['Fica no sofá', 'sofa'],
      ),
      question('sofa', 'No sofá, com o quê na mão?', ['Um livro', 'leitura'], ['O controle da TV', 'tela']),
      result(
        'brinquedo',
        'um brinquedo que faz pensar',
        'brinquedos',
        ['blocks', 'teddy'],
        'Blocos, quebra-cabeças e jogos de tabuleiro crescem com a criança: hoje ela empilha, amanhã inventa as próprias regras. Veja na caixa a idade indicada e prefira peças grandes até os três anos. E reserve uma tarde: o melhor do presente é brincar junto.',
      ),
      result(
        'cozinha',
        'um ajudante de cozinha',
        'eletroportateis',
        ['coffee', 'blender'],
        'Quem cozinha para os outros gosta do que poupa tempo e ocupa pouco espaço na bancada.',
      ),
      result(
        'esporte',
        'um empurrão para sair de casa',
        'esporte',
        ['bike', 'ball'],
        'Confira o tamanho antes de comprar. Na dúvida, a troca é grátis por 30 dias.',
      ),
      result('leitura', 'um bom livro', 'livros', ['book'], 'Dos romances do mês aos clássicos de bolso.'),
      result(
        'tela',
        'cinema em casa',
        'tv-e-video',
        ['tv', 'headphone'],
        'Tela grande, som que envolve e pipoca por conta de quem ganhou.',
      ),
    ],
  }
}
