import { fieldsOf, listOf, readNumber, readText } from '../../core/answers'
import { productCellReaders, readStock } from '../../core/api'
import type { ExploreProduct, SkuRecord } from '../store/records'

const skus = listOf<SkuRecord>(
  { value: readText, name: readText, image: readText, stock: readStock },
  'value',
)
const named = { id: readText, name: readText }

/** Products as the feed's back ends tell of them; they may name a variation by its record. */
export const readProducts = listOf<ExploreProduct>(
  fieldsOf<ExploreProduct>({
    ...productCellReaders,
    productSku: (value) => skus([value])[0] ?? readText(value),
    skus,
    marketplace: fieldsOf({ partners: listOf<{ id: string; name?: string }>(named, 'id') }),
    breadcrumbs: listOf<{ id: string }>({ id: readText }, 'id'),
    ratingPercent: readNumber,
  }),
  'prodId',
)
