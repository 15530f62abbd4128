import { replyOf } from '../../core/failures'
import { listOf } from '../api/listOf'
import { createRequest } from '../store/createRequest'
import type { GroceryThunk } from '../store/GroceryState'
import { marketPlace } from './marketPlace'
import type { Market, MarketType } from './marketRecords'
import { marketTypes } from './marketTypes'

/** What of the markets' state these requests bring. */
type Brought = { list?: Market[]; listPlace?: string; integrityKey?: string }

const version = 'x-tuk-integrity'

/** The markets near the customer, unless they are still the same. */
export const requestList = createRequest(
  'storeGetList',
  async (_given: void, { bffApi, getState }): Promise<Brought> => {
    const { app, store } = getState()
    const place = marketPlace(app)
    const listPlace = JSON.stringify(place)
    const path = 'bff/stores/v1'
    try {
      const answer = await bffApi({ [version]: store.integrityKey }).get<Market[]>(path, place)
      return { list: listOf(answer, path), listPlace, integrityKey: answer.headers[version] }
    } catch (failure) {
      if (replyOf(failure).status === 304) return { listPlace }
      throw failure
    }
  },
  { again: 'instead' },
)

/** The types of market that there are near the customer. */
export const storeGetTypes = createRequest('storeGetTypes', async (_given: void, { api, getState }) => {
  const known = listOf(await api.get<MarketType[]>('stores/types'), 'stores/types')
  return { types: marketTypes(known, getState().store.list) }
})

/** Brings the markets up to date, and their types where those may have changed or are still to come. */
export const storeGetList =
  ({ withType = false } = {}): GroceryThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const brought = await dispatch(requestList())
    const { list, types } = getState().store
    if (withType && list && (brought?.list || !types.length)) await dispatch(storeGetTypes())
  }
