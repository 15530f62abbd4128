import { BFFService, BFFServiceV3, noProduct } from '../../../core/api'
import { orElse } from '../../../core/failures'
import { featurePath } from '../settings'
import type { KelmStore } from './KelmStore'
import { readProducts, readShelves } from './readAnswers'
import type { StoreCatalogPage, StoreError } from './records'
import { contractOf } from './stores'

const notLoaded: StoreError = {
  status: 400,
  isEmpty: false,
  title: 'Falha ao carregar os produtos da loja',
  message: 'tente novamente',
}
const failed: StoreCatalogPage = { success: false, error: notLoaded }

type CatalogWanted = {
  limit: number
  offset?: number
  searchTerm?: string
  /** One shelf alone, by its tag. */
  isShelf?: boolean
  tag?: string
  link?: string
}

/** What the chosen store has on its shelves. It never fails: an answer without `success` tells why. */
export function getStore(store: KelmStore, wanted: CatalogWanted): Promise<StoreCatalogPage> {
  return orElse('KelmStore.getStore error: ', failed, async () => {
    const state = store.getState()
    const { selectedStore } = state
    if (!selectedStore) return failed
    const { id, sellerId, latitude, longitude } = selectedStore
    const { searchTerm: content, ...others } = wanted
    const answer = await new BFFServiceV3(featurePath).fetchStoreData({
      ...others,
      content,
      sellerId,
      sellerStoreId: id,
      latitude,
      longitude,
      contract: contractOf(state),
      defaultError: notLoaded,
    })
    if (!answer.success) return answer
    const page = {
      success: true,
      shelves: readShelves(answer.shelves),
      products: readProducts(answer.products),
    }
    const isWhole = !content && !wanted.offset
    return isWhole && !hasGoods(page) ? { success: false, error: noProduct } : page
  })
}

const hasGoods = ({ products, shelves }: StoreCatalogPage) =>
  [products, ...(shelves ?? []).map((shelf) => shelf.products)].some((some) => some?.length)

/** A product with its description and attributes; none where it can't be had. */
export async function getProductInfo(productId: string) {
  const [cell] = await new BFFService(featurePath).fetchProductCells([productId], undefined, 'attributes')
  return cell
}
