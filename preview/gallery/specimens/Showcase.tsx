/*
 * Shows shelves of products as a row, as a ranked grid and for pick-up in a store, then single
 * cells that find their product by id. What a shelf holds is decided by componentData, through a
 * content word or a tag. The values waiting and failing take the place of a tag or an id to hold a
 * specimen in that state.
 */
import { ProductListCellContainer, ZembaVitrine } from '../../../src/content_blocks'
import { BrandManager } from '../../../src/core/brand'
import { failing, waiting } from '../playStates'
import type { Specimens } from '../specimen'

const configs = { brand: BrandManager.brand }
const press = () => undefined

/**
 * The shelf that gathers nothing has neither content nor tag, so it names nothing to look for.
 */
export const specimens: Specimens = {
  row: <ZembaVitrine configs={configs} componentData={{ content: 'tv', limit: 6 }} onPress={press} />,
  'ranked grid': (
    <ZembaVitrine
      configs={configs}
      componentData={{
        viewType: 'grid',
        shelfTitle: 'Os mais vendidos',
        content: 'livro',
        limit: 4,
        seeMoreLink: 'categoria/livros',
      }}
      onPress={press}
    />
  ),
  'ready for pick-up in a store': (
    <ZembaVitrine
      configs={configs}
      componentData={{
        isPickupStore: 'sim',
        content: 'cafeteira',
        descriptionText: 'Compre no app e retire hoje na loja Centro.',
        buttonText: 'ver loja',
        buttonLink: 'lojas/centro',
      }}
      onPress={press}
    />
  ),
  'a shelf that gathers nothing': (
    <ZembaVitrine configs={configs} componentData={{ viewType: 'grid', shelfTitle: 'Sem produtos' }} />
  ),
  'a row that loads': <ZembaVitrine configs={configs} componentData={{ tag: waiting }} />,
  'a row that can’t be had': <ZembaVitrine configs={configs} componentData={{ tag: failing }} />,
  'one product by its id, one that loads, and one that can’t be had': (
    <>
      <ProductListCellContainer screen="hotsite" configs={configs} productId="1291000" onPress={press} />
      <ProductListCellContainer screen="hotsite" configs={configs} productId={waiting} onPress={press} />
      <ProductListCellContainer screen="hotsite" configs={configs} productId={failing} onPress={press} />
    </>
  ),
}
