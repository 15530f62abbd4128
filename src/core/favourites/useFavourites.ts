import { useRef, useState } from 'react'
import { BrennocService, type ProductCellRecord } from '../api'
import { useCustomerChange } from '../session'
import { useRemovals } from './useRemovals'

/**
 * The hearts of a list of products. A pressed heart turns at once and turns back when the wishlist refuses;
 * until the wishlist has answered, further presses on the same heart don't count.
 */
export function useFavourites(screen = '') {
  const [marks, setMarks] = useState<ReadonlyMap<string, boolean>>(new Map())
  const pending = useRef(new Set<string>())
  useCustomerChange(() => setMarks(new Map()))
  const mark = (id: string, marked: boolean) => setMarks((known) => new Map(known).set(id, marked))
  useRemovals((id) => mark(id, false))

  const isFavourite = ({ prodId, isFavorited }: ProductCellRecord) =>
    marks.get(prodId) ?? isFavorited ?? false

  async function toggle(product: ProductCellRecord) {
    const { prodId, productSku = '' } = product
    if (pending.current.has(prodId)) return
    pending.current.add(prodId)
    const was = isFavourite(product)
    mark(prodId, !was)
    const wishlist = new BrennocService(screen)
    const accepted = was
      ? await wishlist.removeProductFromDefaultWishList(productSku)
      : await wishlist.addProductToDefaultWishList(product)
    pending.current.delete(prodId)
    if (!accepted) mark(prodId, was)
  }
  return { isFavourite, toggle }
}
