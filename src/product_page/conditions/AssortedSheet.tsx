/*
 * Shows a sheet with a general text about assorted products, followed by an explanation that
 * depends on the brand. One brand describes pickup in a store as well as delivery; the others
 * describe delivery alone. The brand in the page's configuration picks the component from
 * `explanations`, and the sheet hands it the configured domain.
 */
import type { ComponentType } from 'react'
import type { BrandKey } from '../../core/brand'
import { Text, Title } from '../../design_kit'
import { brandSite } from '../config/brandSite'
import { link, Sentence } from '../shared/Sentence'
import { useConfiguration, useFeature } from '../store/pageHooks'
import type { DialogProps } from '../shared/DialogProps'
import { InfoSheet } from '../shared/InfoSheet'

/** Explains assorted products, whose model and colour the customer can't choose. */
export function AssortedSheet(dialog: DialogProps) {
  const { brandNick, domain } = useConfiguration()
  // Held under a capitalised name because JSX takes a lower-case tag for a built-in element, not a
  // component.
  const Explanation = explanations[brandNick]
  return (
    <InfoSheet name="Produtos sortidos" {...dialog}>
      <Title spacing={null}>O que são produtos sortidos?</Title>
      <Text size="sm">
        Produtos sortidos são itens que tem cores e modelos variados, mas possuem o mesmo código de barras.
        Como o estoque de cada loja é diferente, os modelos e cores disponíveis podem variar de acordo com a
        loja escolhida.
      </Text>
      <Title spacing={null}>Como funciona?</Title>
      <Explanation domain={domain} />
    </InfoSheet>
  )
}

/**
 * Shared by several brands, so its link is built from the domain it receives and leads to the site
 * of the brand being shown.
 */
const Delivered = ({ domain }: { domain: string }) => (
  <Sentence
    size="sm"
    words={[
      'Você compra no site e a loja envia um modelo que esteja disponível no estoque para o endereço escolhido. Caso você não goste do que recebeu, basta solicitar a troca ou devolução. Confira nossa ',
      link('política de trocas e devoluções.', `https://${domain}/landingpage/atendimento_trocasedevolucoes`),
    ]}
  />
)

/**
 * Used for one brand only, so it ignores the `domain` it is offered and takes its links from
 * `brandSite` with that brand fixed. Giving it to another brand would send that brand's customers
 * to this one's pages.
 */
function InStoresToo() {
  // The feature hides just the heading; the text about pickup below it stays either way.
  const isTitled = useFeature('showPickupStoreTitle')
  return (
    <>
      {isTitled && <Title spacing={null}>Pegue na loja hoje</Title>}
      <Text size="sm">
        Com o Pegue Na Loja Hoje você compra no site e nós separamos um modelo pra você na loja. Na hora de
        pegar o produto, caso não goste do que foi selecionado, é só pedir para ver outros modelos
        disponíveis, que possuam o mesmo código de barras, e escolher o que mais gostar.
      </Text>
      <Sentence
        size="sm"
        words={[
          'Ainda na dúvida? Confira ',
          link(
            'todas as regras do pegue na loja hoje.',
            brandSite('ovra', '/hotsite/atendimento_peguenalojahoje'),
          ),
        ]}
      />
      <Title spacing={null}>Outras formas de entrega</Title>
      <Sentence
        size="sm"
        words={[
          'Se você escolher outra forma de entrega, a loja seleciona e envia um modelo que esteja disponível no estoque para o endereço escolhido. Caso você não goste do que recebeu, basta solicitar a troca ou devolução. Confira nossa ',
          link(
            'política de trocas e devoluções.',
            brandSite('ovra', '/hotsite/atendimento_trocasedevolucoes'),
          ),
        ]}
      />
    </>
  )
}

/**
 * The `Record` type requires an entry for each brand, so a new `BrandKey` doesn't compile until it
 * has an explanation. Standing below `AssortedSheet` is fine, as the table is read only when the
 * sheet renders.
 */
const explanations: Record<BrandKey, ComponentType<{ domain: string }>> = {
  ovra: InStoresToo,
  teka: Delivered,
  pilo: Delivered,
  vrun: Delivered,
}
