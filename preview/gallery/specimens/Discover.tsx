/*
 * Shows blocks of the content engine that need little data: the choice of profiles, a live
 * carousel with a sold out product, and a single trending topic. Rows of the selection list
 * follow, in both their types.
 */
import { sampleProducts } from '../../../backends/catalogue/samples'
import { SelectionListItem } from '../../../src/content_blocks'
import { ContentKit } from '../../../src/content_engine'
import type { Specimens } from '../specimen'

const names = ['Um perfil', 'Outro, cujo nome não cabe em uma só linha', 'Mais um']
/**
 * Writes the profiles as numbered fields, counted from 1: the first name gives `clusterName1: 'Um
 * perfil'` and `clusterIds1: 'livros'`. The three differ in name alone.
 */
const profiles = Object.fromEntries(
  names.flatMap((name, index) => [
    [`clusterName${index + 1}`, name],
    [`clusterIds${index + 1}`, 'livros'],
  ]),
)
/**
 * The shape of a child as the engine's content has it.
 */
const product = (productId: string) => ({ type: 'zemba-product', productId })

export const specimens: Specimens = {
  'asks what the customer likes': (
    <ContentKit.CrossExplorer item={{ content: { children: profiles } }} configs={{}} />
  ),
  'of a live broadcast, and sold out': (
    <ContentKit.LiveCarousel componentData={{ children: [product(sampleProducts.soldOut)] }} />
  ),
  'a single topic': (
    <ContentKit.ZembaGoogleTrending
      componentData={{
        googleTrendingTopic1: 'Um assunto tão longo que passa para a segunda linha da lista',
        backgroundColorCardsMobile: '#1d2740',
      }}
    />
  ),
  'rows that lead on, and rows to choose from': (
    <>
      <SelectionListItem title="Selecione o seu estado" value="São Paulo" height={50} />
      <SelectionListItem title="Selecione a sua cidade" height={50} disabled />
      <SelectionListItem type="selection" title="Campinas" checked />
      <SelectionListItem type="selection" title="São Paulo" />
    </>
  ),
}
