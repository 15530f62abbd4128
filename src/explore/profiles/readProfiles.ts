import { fieldsOf, listOf, readRecord, readText } from '../../core/answers'
import type { ClusterCategory, CustomerCluster } from '../store/records'

/** A profile may have no categories yet. */
export type Published = Omit<CustomerCluster, 'children'> & Partial<Pick<CustomerCluster, 'children'>>
type Profiles = { children?: Published[]; min_price?: string; max_price?: string }

const prices = { min_price: readText, max_price: readText }
const readCategories = listOf<ClusterCategory>({
  ...prices,
  category_id: readText,
  search_terms: readText,
  products_per_page: readText,
  sort_type: readText,
  tag: readText,
})
const readContent = fieldsOf<Profiles>({
  ...prices,
  children: listOf<Published>(
    { ...prices, title: readText, name: readText, image: readText, children: readCategories },
    'title',
  ),
})

/** Reads the published profiles; nothing where the answer holds no publication. */
export function readProfiles(published: unknown) {
  const { component } = readRecord(readRecord(published).customer_clusters)
  return component ? readContent(component) : undefined
}
