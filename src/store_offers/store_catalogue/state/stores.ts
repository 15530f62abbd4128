import { BFFServiceV3, CepService, noStore, UserHistoryService } from '../../../core/api'
import { readNumber, readText } from '../../../core/answers'
import { orElse } from '../../../core/failures'
import { catalogueSettings, featurePath } from '../settings'
import type { CatalogueState, KelmStore } from './KelmStore'
import { readCategories, readStore, readStores } from './readAnswers'
import type { SourceLocation, StoreError, StoresPage } from './records'

const places = () => new BFFServiceV3(featurePath)

/** The contract of the chosen way to the customer, where stores are sought by it. */
export const contractOf = ({ selectedStoreType }: CatalogueState) =>
  catalogueSettings().storeTypeSelectionEnabled ? selectedStoreType.contract : undefined

/** How the chosen store shall hand its goods over, where the customer has said so. */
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
    // A place without stores leads to another, also where the back end answers with an empty list.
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

/** Where a place lies. An address is known by its postal code alone, which may be unknown. */
async function pointOf({ type, latitude, longitude, cep }: SourceLocation) {
  if (withPoint.includes(type) && latitude !== undefined && longitude !== undefined)
    return { latitude, longitude }
  if (type !== 'CUSTOMER_ADDRESS' || !cep) return undefined
  const address = await new CepService(featurePath).getAddressFromCep(cep)
  return address ? { latitude: address.latitude, longitude: address.longitude } : 'unknown'
}

/** One store with its place, for a link that names it; none where it can't be had. */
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

/** Reads the stores that a customer looked at; a failure leaves those that are known. */
export async function updateLastViewedStores(store: KelmStore) {
  const { customerId, selectedSourceLocation: location } = store.getState()
  if (!customerId || !location) return
  const { latitude, longitude } = location
  const answer = await places().fetchLastViewedStores({ customerId, latitude, longitude })
  const now = store.getState()
  if (answer && now.customerId === customerId && now.selectedSourceLocation === location)
    store.setState({ lastViewedStores: readStores(answer.lastViews) })
}

/** Adds the chosen store to those that the customer looked at. */
export async function addStoreToHistory(store: KelmStore) {
  const { selectedStore, customerId } = store.getState()
  if (!customerId || !selectedStore?.id || !selectedStore.sellerId) return
  await new UserHistoryService(featurePath).addStore(customerId, selectedStore.id, selectedStore.sellerId)
}
