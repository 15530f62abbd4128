import { replyOf } from '../../core/failures'
import { address, type Query } from '../../platform/address'
import { listOf } from '../api/listOf'
import { createRequest } from '../store/createRequest'
import type { GroceryThunk } from '../store/GroceryState'
import { marketPlace } from './marketPlace'
import type { DeliveryDate, Market, MarketType } from './marketRecords'
import { marketTypes } from './marketTypes'

/** What of the markets' state these requests bring. */
type Brought = { list?: Market[]; listPlace: string; integrityKey?: string }

const version = 'x-tuk-integrity'

/** The markets that deliver to a place, unless they are still the same. */
export const requestList = createRequest(
  'storeGetList',
  async (listPlace: string, { bffApi, getState }): Promise<Brought> => {
    const { integrityKey } = getState().store
    const path = 'bff/stores/v1'
    try {
      const answer = await bffApi({ [version]: integrityKey }).get<Market[]>(
        path,
        JSON.parse(listPlace) as Query,
      )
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

/** The days and hours at which a market delivers, or hands over in its store. */
export const storeGetDeliveryDate = createRequest(
  'storeGetDeliveryDate',
  async ({ storeSlug, deliveryType }: DeliveryKind, { api, getState }) => {
    const path = address`stores/${storeSlug}/checkout/delivery/dates`
    const { data } = await api.get<DeliveryDate>(path, { deliveryType })
    const { list, currentDelivery } = getState().store
    const withDates = (market: Market) => ({
      ...market,
      deliveryDates: { ...market.deliveryDates, [currentDelivery]: data },
    })
    return { list: list?.map((market) => (market.slug === storeSlug ? withDates(market) : market)) }
  },
  { isBusy: false, about: ({ storeSlug }) => storeSlug },
)
type DeliveryKind = { storeSlug: string; deliveryType?: number }

/** Brings the markets up to date, and their types where those may have changed or are still to come. */
export const storeGetList =
  ({ withType = false, place }: { withType?: boolean; place?: string } = {}): GroceryThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const brought = await dispatch(requestList(place ?? marketPlace(getState().app)))
    const { list, types } = getState().store
    if (withType && list && (brought?.list || !types.length)) await dispatch(storeGetTypes())
  }
