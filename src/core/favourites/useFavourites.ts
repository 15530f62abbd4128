import { useRef, useState } from 'react'
import { BrennocService, type ProductCellRecord } from '../api'
import { useCustomerChange } from '../session'
import { announceSaved, useSavedChanges } from './useSavedChanges'

/**
 * The hearts of a list of products. A pressed heart turns at once and turns back when the wishlist refuses;
 * until the wishlist has answered, further presses on the same heart don't count.
 */
export function useFavourites(screen = '') {
  const [marks, setMarks] = useState<ReadonlyMap<string, boolean>>(new Map())
  const pending = useRef(new Set<string>())
  useCustomerChange(() => {
    pending.current = new Set()
    setMarks(new Map())
  })
  const mark = (id: string, marked: boolean) => setMarks((known) => new Map(known).set(id, marked))
  useSavedChanges(mark)

  const isFavourite = ({ prodId, isFavorited }: ProductCellRecord) =>
    marks.get(prodId) ?? isFavorited ?? false

  async function toggle(product: ProductCellRecord) {
    const { prodId, productSku = '' } = product
    const presses = pending.current
    if (presses.has(prodId)) return
    presses.add(prodId)
    const was = isFavourite(product)
    mark(prodId, !was)
    const wishlist = new BrennocService(screen)
    const accepted = was
      ? await wishlist.removeProductFromDefaultWishList(productSku)
      : await wishlist.addProductToDefaultWishList(product)
    presses.delete(prodId)
    // What the customer before saved is no favourite of the next one.
    if (presses !== pending.current) return
    if (accepted) announceSaved(prodId, !was)
    else mark(prodId, was)
  }
  return { isFavourite, toggle }
}
