import { Text } from '../../../brand_views'
import { useCatalogueParams } from '../navigation'

/** The products of one shelf. */
export function StoreTagOffersScreen() {
  const { pageTitle } = useCatalogueParams<'StoreTagOffersScreen'>()
  return <Text>{pageTitle}</Text>
}
