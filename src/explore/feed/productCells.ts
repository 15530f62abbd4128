/*
 * Turns found ids into products ready to show. `usableCells` drops repeated ids, loads cells and
 * saved ids side by side, then filters and marks the cells.
 */
import { exploreClient } from '../api/exploreClient'
import { readProducts } from '../api/readProducts'
import { fetchSavedIds } from '../api/savedProducts'
import type { ExploreProduct } from '../store/records'
import type { ExploreSession } from '../store/sessionSlice'
import type { FoundIds } from './findIds'
import { isGame } from './isGame'

export async function fetchCells({ configs }: ExploreSession, ids: string[], signal?: AbortSignal) {
  const client = exploreClient(configs, 'product_cell_endpoint', signal)
  const { data } = await client.get('', { productIds: ids.join() })
  return readProducts(data)
}

/** Loads products and keeps those that can be shown: in stock, with a picture, and in a grid only full rows. */
export async function usableCells(
  session: ExploreSession,
  { ids, request_id }: FoundIds,
  signal: AbortSignal,
): Promise<ExploreProduct[]> {
  const { brand } = session.configs
  // An unknown brand counts as a grid. There, seven usable cells become six, and a single one
  // becomes none, which `loadPage` treats as an empty page and retries. Games skip the saved ids,
  // so their cells are never marked as favourites.
  const isGrid = !(brand && isGame[brand])
  const [cells, saved] = await Promise.all([
    fetchCells(session, [...new Set(ids)], signal),
    isGrid ? fetchSavedIds(session, signal) : new Set(),
  ])
  const usable = cells.filter(({ image, stock }) => image && stock === 'true')
  return usable
    .slice(0, isGrid ? usable.length - (usable.length % 2) : undefined)
    .map((cell) => ({ ...cell, request_id, isFavorited: saved.has(cell.prodId) }))
}
