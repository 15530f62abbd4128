/*
 * Builds one list of blocks for InfoSheet: a common explanation, then a part that depends on the
 * brand. The brand "ovra" gets the text about stores as well as delivery, and the others get
 * delivery only. The policy link of the others is built from the configured domain, while the
 * texts for "ovra" name their brand directly.
 */
import { brandSite } from '../../../core/links/brandSite'
import { link } from '../../../sections/shared/Sentence'
import { useConfiguration, useFeature } from '../../../store/pageHooks'
import type { DialogProps } from '../../dialogs'
import { InfoSheet } from '../InfoSheet'
import type { Block } from '../SheetBlock'

/** How a product is sold whose model and colour are left to chance. */
export function AssortedSheet(dialog: DialogProps) {
  const { brandNick, domain } = useConfiguration()
  const isTitled = useFeature('showPickupStoreTitle')
  return (
    <InfoSheet
      {...dialog}
      blocks={[...meaning, ...(brandNick === 'ovra' ? inStoresToo(isTitled) : delivered(domain))]}
    />
  )
}

/**
 * Three blocks that open both variants. The last is a heading, so what follows must answer it.
 */
const meaning: readonly Block[] = [
  { title: 'O que são produtos sortidos?' },
  {
    words: [
      'Produtos sortidos são itens que tem cores e modelos variados, mas possuem o mesmo código de barras. Como o estoque de cada loja é diferente, os modelos e cores disponíveis podem variar de acordo com a loja escolhida.',
    ],
  },
  { title: 'Como funciona?' },
]

/**
 * A single paragraph, which makes four blocks in all with the common ones.
 */
const delivered = (domain: string): readonly Block[] => [
  {
    words: [
      'Você compra no site e a loja envia um modelo que esteja disponível no estoque para o endereço escolhido. Caso você não goste do que recebeu, basta solicitar a troca ou devolução. Confira nossa ',
      link('política de trocas e devoluções.', `https://${domain}/landingpage/atendimento_trocasedevolucoes`),
    ],
  },
]

/**
 * With the feature on, the heading leads and this gives five blocks, so the sheet has eight. With
 * it off, spreading an empty array leaves four here and seven in the sheet.
 */
const inStoresToo = (isTitled: boolean): readonly Block[] => [
  ...(isTitled ? [{ title: 'Pegue na loja hoje' }] : []),
  {
    words: [
      'Com o Pegue Na Loja Hoje você compra no site e nós separamos um modelo pra você na loja. Na hora de pegar o produto, caso não goste do que foi selecionado, é só pedir para ver outros modelos disponíveis, que possuam o mesmo código de barras, e escolher o que mais gostar.',
    ],
  },
  {
    words: [
      'Ainda na dúvida? Confira ',
      link(
        'todas as regras do pegue na loja hoje.',
        brandSite('ovra', '/hotsite/atendimento_peguenalojahoje'),
      ),
    ],
  },
  { title: 'Outras formas de entrega' },
  {
    words: [
      'Se você escolher outra forma de entrega, a loja seleciona e envia um modelo que esteja disponível no estoque para o endereço escolhido. Caso você não goste do que recebeu, basta solicitar a troca ou devolução. Confira nossa ',
      link('política de trocas e devoluções.', brandSite('ovra', '/hotsite/atendimento_trocasedevolucoes')),
    ],
  },
]
