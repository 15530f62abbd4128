import { BFFServiceV3, CepService, noStore, UserHistoryService } from '../../../core/api'
import { readNumber, readText } from '../../../core/answers'
import { orElse } from '../../../core/failures'
import { catalogueSettings, featurePath } from '../settings'
import type { CatalogueState, KelmStore } from './KelmStore'
import { readCategories, readStore, readStores } from './readAnswers'
import type { SourceLocation, StoreError, StoresPage } from './records'

const places = () => new BFFServiceV3(featurePath)

/** The filter for stores that offer the chosen way, delivery or pick-up; none where customers can't choose. */
export const contractOf = ({ selectedStoreType }: CatalogueState) =>
  catalogueSettings().storeTypeSelectionEnabled ? selectedStoreType.contract : undefined

/** The delivery option for the basket, if the customer chose one that the store offers. */
export const freightOptionOf = ({ selectedStoreType, isStoreOfType }: CatalogueState) =>
  catalogueSettings().storeTypeSelectionEnabled && isStoreOfType
    ? selectedStoreType.freightOptionId
    : undefined

const notLoaded: StoreError = {
  status: 400,
  isEmpty: false,
  title: 'Falha ao carregar lojas',
  message: 'tente novamente',
}
const failed: StoresPage = { success: false, error: notLoaded }

type StoresWanted = { limit: number; offset?: number; category?: string }

/** The stores near the chosen place. It never fails: an answer without `success` tells why. */
export function getStores(store: KelmStore, wanted: StoresWanted): Promise<StoresPage> {
  return orElse('KelmStore.getStores error: ', failed, async () => {
    const state = store.getState()
    const { selectedSourceLocation: location, customerId } = state
    if (!location?.type) return {}
    const point = await pointOf(location)
    if (point === 'unknown') return {}
    if (!point) return failed
    const answer = await places().fetchStoresData({
      ...point,
      ...wanted,
      contract: contractOf(state),
      customerId,
      defaultError: notLoaded,
    })
    if (!answer.success) return answer
    const stores = readStores(answer.stores)
    if (!stores) return failed
    // An empty list counts as "no stores here", so that the screen offers to choose another place.
    const isNone = !stores.length && !wanted.offset
    return {
      success: true,
      stores,
      categories: readCategories(answer.categories),
      error: isNone ? noStore : undefined,
    }
  })
}

const withPoint = ['SEARCH_CEP', 'GPS', 'PICK_UP_IN_STORE']

/** The coordinates of a place. Those of a customer's address are looked up by its postal code, which may be unknown. */
async function pointOf({ type, latitude, longitude, cep }: SourceLocation) {
  if (withPoint.includes(type) && latitude !== undefined && longitude !== undefined)
    return { latitude, longitude }
  if (type !== 'CUSTOMER_ADDRESS' || !cep) return undefined
  const address = await new CepService(featurePath).getAddressFromCep(cep)
  return address ? { latitude: address.latitude, longitude: address.longitude } : 'unknown'
}

/** Loads one store with its place, for a link; nothing where it can't be loaded. */
export async function getStoreAndSourceLocation(sellerId: string, sellerStoreId: string) {
  const answer = await places().fetchStoreData({ sellerId, sellerStoreId, limit: 1 })
  if (!answer.success || !answer.geolocation) return undefined
  const { id, image, name, address, distance, nextClosing, nextOpening } = readStore(answer)
  if (!id) return undefined
  const shown = { id, image, name, distance, nextClosing, nextOpening, address, displayAddress: address }
  const sourceLocation: SourceLocation = {
    type: readText(answer.type) ?? '',
    text: address,
    latitude: readNumber(answer.geolocation.latitude),
    longitude: readNumber(answer.geolocation.longitude),
  }
  return { store: { ...shown, sellerId, sellerStoreId }, sourceLocation }
}

/** Loads the stores that the customer viewed last. If that fails, the known ones stay. */
export async function updateLastViewedStores(store: KelmStore) {
  const { customerId, selectedSourceLocation: location } = store.getState()
  if (!customerId || !location) return
  const { latitude, longitude } = location
  const answer = await places().fetchLastViewedStores({ customerId, latitude, longitude })
  const now = store.getState()
  if (answer && now.customerId === customerId && now.selectedSourceLocation === location)
    store.setState({ lastViewedStores: readStores(answer.lastViews) })
}

/** Adds the chosen store to the customer's viewed ones. */
export async function addStoreToHistory(store: KelmStore) {
  const { selectedStore, customerId } = store.getState()
  if (!customerId || !selectedStore?.id || !selectedStore.sellerId) return
  await new UserHistoryService(featurePath).addStore(customerId, selectedStore.id, selectedStore.sellerId)
}
