import { createSlice, type PayloadAction } from '@reduxjs/toolkit'
import type { CepAddress } from '../../core/api'
import type { ExploreProduct, SkuRecord } from './records'

/** The tabs, each of which shows a product of its own. */
export type Location = 'Tab1' | 'Tab2' | 'Tab3' | 'Tab4'

/** What delivery costs and how long it takes, or why nothing is delivered. */
export type FreightSummary =
  { zipCode: string; value: string; time: string; errorMessage?: undefined } | { errorMessage: string }

export type Seller = {
  name?: string
  logo?: string
  rating?: { score?: number }
  aboutStore?: string
  deliveryPolicy?: string
  returnPolicy?: string
}
export type SavedAddress = {
  id: string
  zipCode?: string
  address?: string
  number?: string
  reference?: string
  city?: string
  state?: string
  main?: boolean
}

/** One tab's product, with the chosen variation, the seller and the delivery quote. */
export type TabDetail = {
  product?: ExploreProduct
  sku?: SkuRecord
  seller?: Seller
  freight?: FreightSummary
  isLoading?: boolean
  isQuoting?: boolean
}
type DetailState = {
  tabs: Partial<Record<Location, TabDetail>>
  /** The postal code for each tab's delivery quotes. */
  zipCodes: Partial<Record<Location, string>>
  addresses: SavedAddress[]
  lastSearchedAddress?: CepAddress
  isSearchingAddress: boolean
}
const initialState: DetailState = { tabs: {}, zipCodes: {}, addresses: [], isSearchingAddress: false }

export const { actions: detailActions, reducer: detailReducer } = createSlice({
  name: 'detail',
  initialState,
  reducers: {
    /** Clears the tab for another product. */
    tabOpened: (state, { payload }: PayloadAction<Location>) => ({
      ...state,
      tabs: { ...state.tabs, [payload]: { isLoading: true, isQuoting: true } },
    }),
    tabChanged: (state, { payload }: PayloadAction<{ location: Location } & TabDetail>) => {
      const { location, ...changes } = payload
      return { ...state, tabs: { ...state.tabs, [location]: { ...state.tabs[location], ...changes } } }
    },
    updateCustomerZipCode: (state, { payload }: PayloadAction<{ location: Location; zipCode: string }>) => ({
      ...state,
      zipCodes: { ...state.zipCodes, [payload.location]: payload.zipCode },
    }),
    productMarked: (state, { payload }: PayloadAction<{ prodId: string; isFavorited: boolean }>) => ({
      ...state,
      tabs: Object.fromEntries(
        Object.entries(state.tabs).map(([location, tab]) => [
          location,
          tab.product?.prodId === payload.prodId
            ? { ...tab, product: { ...tab.product, isFavorited: payload.isFavorited } }
            : tab,
        ]),
      ),
    }),
    addressesArrived: (state, { payload }: PayloadAction<SavedAddress[]>) => ({
      ...state,
      addresses: payload,
    }),
    addressAsked: (state) => ({ ...state, isSearchingAddress: true }),
    /** If nothing was found, the former address stays. */
    addressArrived: (state, { payload }: PayloadAction<CepAddress | undefined>) => ({
      ...state,
      lastSearchedAddress: payload ?? state.lastSearchedAddress,
      isSearchingAddress: false,
    }),
  },
})
