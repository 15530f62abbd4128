import { listOf, readRecord, readText } from '../../core/answers'
import { backEnd, BFFApiClient, type ProductCellRecord } from '../../core/api'
import { orElse } from '../../core/failures'
import { address, decodeText } from '../../platform/address'
import { searchParts, tyres } from './partsSearch'
import { getMeasurementsFilters } from './tyreListing'
import type { Vehicle } from './vehicle'

/** A category with parts for a vehicle; its further fields lead to its page. */
export type PartCategory = { title: string; value: string; link?: string; [field: string]: unknown }

const preferred = ['autopeças', 'elétrico', 'iluminação', 'pneus', 'rodas']
const isPreferred = ({ title }: PartCategory) => preferred.includes(title.toLowerCase())

/** What customers look for most comes first; else the order stays. */
export const sortCategories = (categories: readonly PartCategory[]) => [
  ...categories.filter(isPreferred),
  ...categories.filter((category) => !isPreferred(category)),
]

/** The categories that hold parts for a vehicle. */
export const loadCategories = ({ fipeCode, measurements = [] }: Vehicle) =>
  categoriesAt(address`/${fipeCode}`, measurements.map(({ value }) => decodeText(value)).join())

/** Those that suit most vehicles. */
export const loadCommonCategories = () => categoriesAt('')

async function categoriesAt(path: string, measurements?: string) {
  const client = backEnd('garage/bffService/bffApiClient').bare()
  const { data } = await client.get(`/vertical-garage/categories${path}`, {
    measurements: measurements || undefined,
  })
  return readCategories(readRecord(data).categories)
}

/** One without a name can't be shown. */
const readCategories = listOf<PartCategory>(
  { title: (title) => readText(title) || undefined, value: readText, link: readText },
  'title',
)

/** The three parts of a category that sell best for a vehicle. */
export async function loadBestSellers(category: string, { fipeCode = '', measurements }: Vehicle) {
  const filters =
    category === tyres
      ? getMeasurementsFilters(measurements)
      : [{ id: 'extra.CODIGOFIPE', value: fipeCode, fixed: false }]
  const { ids } = await searchParts(category, filters, 3)
  return orElse('loadProducts error', [], async (): Promise<ProductCellRecord[]> => {
    const answer = await new BFFApiClient('garage/bffService').getProductCellsByIds(ids)
    return 'data' in answer ? answer.data : []
  })
}
