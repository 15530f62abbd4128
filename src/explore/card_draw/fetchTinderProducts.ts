/*
 * Searches discounted products in the customer's categories and then loads each hit's details. A
 * seed made of customer and date steers the random order, so repeating the search doesn't
 * reshuffle it. An empty result and a failure look the same to the caller.
 */
import { reported } from '../api/reported'
import type { ExploreThunk } from '../store/exploreStore'
import type { ExploreProduct } from '../store/records'
import { fetchCells } from '../feed/productCells'
import { filter, searchProducts, withoutAggregations } from '../feed/searchProducts'

/**
 * Callers have to check `success` before the type lets them read `products`.
 */
type Finds = { success: true; products: ExploreProduct[] } | { success: false }

/** The day's bargains from the customer's categories: the same ones all day. */
export const fetchTinderProducts =
  (pageSize: number): ExploreThunk<Promise<Finds>> =>
  async (_dispatch, getState) => {
    const { session, customer } = getState()
    const categories = customer.randomCategories.slice(0, 10)
    const products = await reported<ExploreProduct[]>('fetchTinderError error', [], async () => {
      // Without categories the search would have no category filter and would range over the whole
      // shop.
      if (!categories.length) return []
      const { ids } = await searchProducts(session.configs, [
        ['limit', pageSize],
        ['offset', 0],
        ...categories.flatMap(({ category_id }) => (category_id ? [filter('category.id', category_id)] : [])),
        filter('discount-range', 'discountRange_60_80'),
        withoutAggregations,
        ['sortBy', 'random'],
        ['sortSeed', `${session.customerId}_${dayOf(new Date())}`],
      ])
      // The set drops repeated ids, and `Promise.all` keeps the search's order.
      const found = await Promise.all([...new Set(ids)].map((id) => fetchCells(session, [id])))
      // An id without a cell is left out, so fewer than `pageSize` products may come back.
      return found.flatMap(([cell]) => cell ?? [])
    })
    return products.length ? { success: true, products } : { success: false }
  }

/** Year, month from 0, and day of the week: the search's seed has always had this form. */
const dayOf = (now: Date) => [now.getUTCFullYear(), now.getUTCMonth(), now.getUTCDay()].join('-')
