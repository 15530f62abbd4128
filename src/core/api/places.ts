import { address, type Query } from '../../platform/address'
import { orElse, replyOf } from '../failures'
import { parseURL } from '../links'
import { backEnd } from './http/backEnd'
import { HttpClientFactory } from './http/HttpClientFactory'
import { storeFailure, storeResult, storesFailure, storesResult, type StoreError } from './storeResults'

/** A state, city or category of the sellers' directory, or a seller in it. */
export type DirectoryEntry = { id: string; name: string; image?: string; link?: string }
/** A physical store as lists show it. */
export type NearbyStore = {
  id: string
  sellerId?: string
  name?: string
  image?: string
  address?: string
  displayAddress?: string
  distance?: { value: number | string; unit: string }
  nextOpening?: string
  nextClosing?: string
  latitude?: number
  longitude?: number
}
type Directory = { items?: DirectoryEntry[] }
type Stores = { stores?: NearbyStore[]; categories?: { id: string; name: string; image?: string }[] }
type StorePage = Omit<NearbyStore, 'latitude' | 'longitude'> & {
  type?: string
  geolocation?: { latitude: number; longitude: number }
  products?: unknown[]
  [more: string]: unknown
}

type Coordinate = string | number | null
type Point = { latitude?: Coordinate; longitude?: Coordinate }
type Viewer = Point & { customerId: string }
type StoresWanted = Point & {
  category?: string
  contract?: string
  limit?: number
  offset?: number
  radius?: number
  customerId?: string
}
type StoreWanted = Point & {
  /** A complete link, which replaces all the other fields. */
  link?: string
  isShelf?: boolean
  sellerId?: string
  sellerStoreId?: string
  contract?: string
  tag?: string
  content?: string
  limit?: number
  offset?: number
}
/** `defaultError` is shown for a failure without a text of its own; `mockError` simulates a failure. */
type Failing = { defaultError?: StoreError; mockError?: boolean }

/** The back end for local sellers and for the chain's stores. */
export class BFFApiClientV3 {
  private readonly places

  constructor(path: string) {
    this.places = backEnd(`${path}/bffApiClientV3`)
  }

  fetchLocalSellersStates() {
    return this.get<Directory>('/seller/states')
  }

  fetchLocalSellersCities(state: string) {
    return this.get<Directory>(address`/seller/states/${state}/cities`)
  }

  fetchLocalSellersCategories(state: string, city: string) {
    return this.get<Directory>(address`/seller/states/${state}/cities/${city}/categories`)
  }

  fetchLocalSellers(state?: string, city?: string, category?: string) {
    return this.get<Directory>('/seller', { state, city, category })
  }

  fetchLastViewedStores({ customerId, latitude: lat, longitude: long }: Viewer) {
    return this.get<{ lastViews?: NearbyStore[] }>('/store/history', { customerId, lat, long })
  }

  fetchStoresData({ latitude: lat, longitude: long, ...wanted }: StoresWanted) {
    const { category, contract, limit, offset, radius, customerId } = wanted
    const filters = filled({ category, contract, limit, offset, radius, customerId })
    return this.get<Stores>('/store', { lat, long, ...filters, features: 'fennu' })
  }

  fetchStoreData({ link, isShelf, sellerId, sellerStoreId, limit, ...wanted }: StoreWanted) {
    if (link) return this.follow(link)
    const { contract, content, tag, latitude: lat, longitude: long, offset } = wanted
    const filters = filled({ contract, content, tag, lat, long, offset })
    const path = address`/store/${sellerStoreId}` + (isShelf ? '/shelf' : '')
    return this.get<StorePage>(path, { sellerId, limit, ...filters })
  }

  private get<Data>(path: string, query?: Query) {
    return this.places.context().get<Data>(path, query)
  }

  /** The link is a path of this back end or a whole address. The API key is sent to this back end's server only. */
  private async follow(link: string) {
    if (!/^https?:/i.test(link)) return this.get<StorePage>(link)
    const { endpoint, apiKey } = this.places.config
    const isOwn = serverOf(link) === serverOf(endpoint)
    const client = await HttpClientFactory.getClientWithBasicAuthAndContext(link, isOwn ? apiKey : undefined)
    return client.get<StorePage>('')
  }
}

const serverOf = (link?: string) => {
  const { scheme, host } = parseURL(link)
  return `${scheme}://${host}`.toLowerCase()
}

const filled = (query: Query) => Object.fromEntries(Object.entries(query).filter(([, value]) => value))

/** Local sellers by place, and the chain's stores with what they offer. */
export class BFFServiceV3 {
  private readonly client: BFFApiClientV3

  constructor(screen: string) {
    this.client = new BFFApiClientV3(`${screen}/bffServiceV3`)
  }

  fetchLocalSellersStates() {
    return itemsOf('fetchLocalSellersStates error', () => this.client.fetchLocalSellersStates())
  }

  fetchLocalSellersCities(state: string) {
    return itemsOf('fetchLocalSellersCities error', () => this.client.fetchLocalSellersCities(state))
  }

  fetchLocalSellersCategories(state: string, city: string) {
    return itemsOf('fetchLocalSellersCategories error', () =>
      this.client.fetchLocalSellersCategories(state, city),
    )
  }

  fetchLocalSellers(state?: string, city?: string, category?: string) {
    return itemsOf('fetchLocalSellers error', () => this.client.fetchLocalSellers(state, city, category))
  }

  fetchLastViewedStores(viewer: Viewer) {
    return orElse('fetchLastViewedStores error', null, async () => {
      const { data } = await this.client.fetchLastViewedStores(viewer)
      return data
    })
  }

  async fetchStoresData({ defaultError, mockError, ...wanted }: StoresWanted & Failing) {
    if (mockError) throw new Error('fetchStoresData mock')
    const failure = (reason: unknown) => storesFailure(replyOf(reason), defaultError)
    return orElse('fetchStoresData error', failure, async () => {
      const { data } = await this.client.fetchStoresData(wanted)
      return storesResult(data)
    })
  }

  fetchStoreData({ defaultError, mockError, ...wanted }: StoreWanted & Failing) {
    const failure = (reason: unknown) => storeFailure(replyOf(reason), defaultError)
    return orElse('fetchStoreData error', failure, async () => {
      if (mockError) throw new Error('fetchStoreData mock')
      return storeResult(await this.client.fetchStoreData(wanted))
    })
  }
}

const itemsOf = (label: string, ask: () => Promise<{ data: Directory }>) =>
  orElse(label, null, async () => (await ask()).data.items)
