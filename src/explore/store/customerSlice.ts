import { createSlice, type PayloadAction } from '@reduxjs/toolkit'
import type { ClusterCategory, CustomerCluster } from './records'

export type OnboardingContent = {
  background_image?: string
  title_image?: string
  title_name?: string
  children?: { title?: string; title_name?: string; description?: string; background_image?: string }[]
}
type CustomerState = {
  /** Whether the choice of profiles covers the feed. */
  showFirstLaunchModal: boolean
  priceLimits: { minPrice?: string; maxPrice?: string }
  /** The categories of the chosen profiles, shuffled. */
  randomCategories: ClusterCategory[]
  customerClusters: CustomerCluster[]
  /** Titles of the chosen profiles, in the order of their choice. */
  savedCustomerClustersIds: string[]
  /** Whether products may be loaded, which need the profiles first. */
  canFetchRecommendations: boolean
  showCustomerLoadingSpinner: boolean
  /** The first launch's tutorial; undefined while it is loading, null when that failed. */
  onboarding?: OnboardingContent | null
}
const initialState: CustomerState = {
  showFirstLaunchModal: false,
  priceLimits: {},
  randomCategories: [],
  customerClusters: [],
  savedCustomerClustersIds: [],
  canFetchRecommendations: false,
  showCustomerLoadingSpinner: true,
}
export type Choice = Pick<
  CustomerState,
  'randomCategories' | 'customerClusters' | 'savedCustomerClustersIds' | 'canFetchRecommendations'
>

export const { actions: customerActions, reducer: customerReducer } = createSlice({
  name: 'customer',
  initialState,
  reducers: {
    updateShowFirstLaunchModal: (state, { payload }: PayloadAction<boolean>) => ({
      ...state,
      showFirstLaunchModal: payload,
    }),
    updatePriceLimits: (state, { payload }: PayloadAction<CustomerState['priceLimits']>) => ({
      ...state,
      priceLimits: payload,
    }),
    clustersAsked: (state) => ({ ...state, showCustomerLoadingSpinner: true }),
    clustersChosen: (state, { payload }: PayloadAction<Choice>) => ({
      ...state,
      ...payload,
      showCustomerLoadingSpinner: false,
    }),
    clustersFailed: (state) => ({ ...state, showCustomerLoadingSpinner: false }),
    /** Clears the profiles before they are loaded again. The choice stays. */
    resetCustomerToRefresh: (state) => ({
      ...state,
      priceLimits: {},
      randomCategories: [],
      customerClusters: [],
      canFetchRecommendations: false,
    }),
    updateOnboarding: (state, { payload }: PayloadAction<OnboardingContent | null | undefined>) => ({
      ...state,
      onboarding: payload,
    }),
  },
})
