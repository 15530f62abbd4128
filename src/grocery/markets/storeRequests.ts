import { replyOf } from '../../core/failures'
import { address, type Query } from '../../platform/address'
import { createRequest } from '../store/createRequest'
import type { GroceryThunk } from '../store/GroceryState'
import { marketPlace } from './marketPlace'
import type { Market, StoreState } from './marketRecords'
import { readDeliveryDate, readMarkets, readTypes } from './readMarkets'

const version = 'x-tuk-integrity'

/** The markets that deliver to a place. The gateway answers 304 where the known list still holds. */
export const requestList = createRequest('storeGetList', {
  send: (listPlace: string, { bffApi, getState }) =>
    bffApi({ [version]: getState().store.integrityKey })
      .get('bff/stores/v1', JSON.parse(listPlace) as Query)
      .catch(sameAsBefore),
  read(data, { status, headers }) {
    if (status === unchanged) return {}
    const list = readMarkets(data)
    return list && { list, integrityKey: headers[version] }
  },
  keep: (brought: Partial<Pick<StoreState, 'list' | 'integrityKey'>>, listPlace) => ({
    ...brought,
    listPlace,
  }),
  again: 'instead',
})

const unchanged = 304
function sameAsBefore(failure: unknown) {
  const reply = replyOf(failure)
  if (reply.status !== unchanged) throw failure
  return reply
}

/** What the partner calls the types of market. */
export const storeGetTypes = createRequest('storeGetTypes', {
  send: (_given: void, { api }) => api.get('stores/types'),
  read: readTypes,
  keep: (types) => ({ types }),
})

/** The days and hours at which a market delivers, or hands over in its store. */
export const storeGetDeliveryDate = createRequest('storeGetDeliveryDate', {
  send: ({ storeSlug, deliveryType }: DeliveryKind, { api }) =>
    api.get(address`stores/${storeSlug}/checkout/delivery/dates`, { deliveryType }),
  read: readDeliveryDate,
  keep(date, { storeSlug }, { getState }) {
    const { list, currentDelivery } = getState().store
    const withDates = (market: Market) => ({
      ...market,
      deliveryDates: { ...market.deliveryDates, [currentDelivery]: date },
    })
    return { list: list?.map((market) => (market.slug === storeSlug ? withDates(market) : market)) }
  },
  isBusy: false,
  about: ({ storeSlug }) => storeSlug,
})
type DeliveryKind = { storeSlug: string; deliveryType?: number }

/** Loads the markets. With `withType` also their types, if the list has changed or there are none yet. */
export const storeGetList =
  ({ withType = false, place }: { withType?: boolean; place?: string } = {}): GroceryThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const brought = await dispatch(requestList(place ?? marketPlace(getState().app)))
    const { list, types } = getState().store
    if (withType && list && (brought?.list || !types?.length)) await dispatch(storeGetTypes())
  }
