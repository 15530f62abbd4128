import { useRef, useState } from 'react'
import { showToast } from '../../platform/toast'
import { BrennocService, type ProductCellRecord } from '../api'
import { useCustomerChange } from '../session'
import { announceSaved, useSavedChanges } from './useSavedChanges'

/**
 * The hearts of a list of products, updated optimistically. If the wishlist refuses a change, the heart changes back
 * and a message says so. Until the answer comes, further presses on the same heart are ignored.
 */
export function useFavourites(screen = '') {
  const [marks, setMarks] = useState<ReadonlyMap<string, Mark>>(new Map())
  const pending = useRef(new Set<string>())
  useCustomerChange(() => {
    pending.current = new Set()
    setMarks(new Map())
  })
  const mark = (id: string, isSaved: boolean, sku?: string) =>
    setMarks((known) => new Map(known).set(id, { isSaved, sku }))
  useSavedChanges(mark)

  const isFavourite = ({ prodId, isFavorited }: ProductCellRecord) =>
    marks.get(prodId)?.isSaved ?? isFavorited ?? false

  async function toggle(product: ProductCellRecord) {
    const { prodId, productSku = '' } = product
    const presses = pending.current
    if (presses.has(prodId)) return
    presses.add(prodId)
    const was = isFavourite(product)
    // On another screen, a different variation may have been saved than the one shown here.
    const sku = (was && marks.get(prodId)?.sku) || productSku
    mark(prodId, !was)
    const wishlist = new BrennocService(screen)
    const accepted = was
      ? await wishlist.removeProductFromDefaultWishList(sku)
      : await wishlist.addProductToDefaultWishList(product)
    presses.delete(prodId)
    // The customer has changed since, and the answer concerns the previous one's favourites.
    if (presses !== pending.current) return
    if (accepted) return announceSaved(prodId, !was, sku)
    mark(prodId, was, sku)
    showToast('Não foi possível atualizar seus favoritos. Tente novamente.')
  }
  return { isFavourite, toggle }
}

/** Whether a product is saved, and which of its variations. */
type Mark = { isSaved: boolean; sku?: string }
