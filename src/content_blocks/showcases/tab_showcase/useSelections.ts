/*
 * Loads in two steps: whether a customer is logged in, then the products of the chosen selection
 * with their favourites marked. The second step waits for the first through isDue. Its result is
 * kept as one pair of title and products, so the two change together.
 */
import { useState } from 'react'
import { textsOf, type PublishedItem } from '../../../content_engine'
import { BFFService, BrennocService, type ProductCellRecord } from '../../../core/api'
import { logFailure } from '../../../core/failures'
import { useLoad } from '../../../core/loading'
import { useNextCustomer } from '../../../core/session'
import { AppContext } from '../../../core/shell'

type Shown = { title: string; products: ProductCellRecord[] }

/** The products of the chosen selection; those of the one before stay until they have come. */
export function useSelections(selections: PublishedItem[], screen: string) {
  // Undefined means that nothing was chosen yet, which differs from choosing 0: after a failed
  // session even picking the first selection starts its load.
  const [choice, choose] = useState<number>()
  const [shown, setShown] = useState<Shown>({ title: '', products: [] })
  const chosen = choice ?? 0

  const { state: session } = useLoad(useNextCustomer(), findCustomer)
  const isLogged = session.status === 'ready' && session.data
  // Without an answer about the session, the first selection waits for the customer's choice.
  const isDue = session.status === 'ready' || (session.status === 'failed' && choice !== undefined)
  // The key is false until the load is due and then the index, so going from false to 0 loads too.
  // Before that, `shown` returns unchanged.
  const { state } = useLoad(isDue && chosen, async () =>
    isDue ? loadSelection(selections[chosen], screen, isLogged) : shown,
  )
  // Set while drawing; the comparison ends the repetition, as the next draw finds the same object.
  // A failed load leaves the former pair.
  if (state.status === 'ready' && state.data !== shown) setShown(state.data)
  return { chosen, choose, isLogged, loading: state.status === 'loading', ...shown }
}

async function findCustomer() {
  try {
    return Boolean((await AppContext.getCredentials())?.customerId)
  } catch (failure) {
    logFailure('ZembaTabShowcase error >>', failure)
    // Thrown on so that the session counts as failed, not as logged out.
    throw failure
  }
}

async function loadSelection(
  selection: PublishedItem | undefined,
  screen: string,
  isLogged: boolean,
): Promise<Shown> {
  const { showcaseTitle: title = '' } = textsOf(selection)
  const ids = productsOf(selection)
  const cells = await new BFFService(screen).fetchProductCells(ids)
  const skus = isLogged ? await new BrennocService(screen).getDefaultWishlistProductSkus() : []
  const products = cells.map((cell) => ({ ...cell, isFavorited: skus.includes(cell.productSku ?? '') }))
  return { title, products }
}
/** The products that were picked by hand. */
export function productsOf(selection: PublishedItem | undefined) {
  const texts = textsOf(selection)
  // Empty places vanish, as flatMap flattens [] to nothing: '1291000', '' and '1291201' give two
  // ids, in the order of their places.
  return [1, 2, 3, 4, 5, 6, 7, 8].flatMap((place) => texts[`tabProd${place}`] || [])
}
