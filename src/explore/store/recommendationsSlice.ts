import { createSlice, type PayloadAction } from '@reduxjs/toolkit'
import type { ExploreProduct } from './records'

type RecommendationsState = {
  /** The index of the category that the next page starts with. */
  categoriesOffset: number
  /** The offset of the next search in the game of books. */
  recommendationsOffset: number
  recommendations: ExploreProduct[]
  /** Increases with each list that replaces the former one. */
  listNumber: number
  /** The products that the customer viewed last. */
  productList: ExploreProduct[]
  showProductListLoadingSpinner: boolean
  showRecommendationsLoadingSpinner: boolean
  /** Whether the next page replaces the shown products. */
  isRecommendationsRefreshing: boolean
  /** There are no categories to load products from. */
  isRecommendationsEnd: boolean
  errorOnFetchRecommendations: boolean
  cartProductsCount: number
}
const initialState: RecommendationsState = {
  categoriesOffset: 0,
  recommendationsOffset: 0,
  recommendations: [],
  listNumber: 0,
  productList: [],
  showProductListLoadingSpinner: false,
  showRecommendationsLoadingSpinner: true,
  isRecommendationsRefreshing: false,
  isRecommendationsEnd: false,
  errorOnFetchRecommendations: false,
  cartProductsCount: 0,
}
const settled = {
  showRecommendationsLoadingSpinner: false,
  isRecommendationsRefreshing: false,
}
type Page = { products: ExploreProduct[]; recommendationsOffset?: number }
type Mark = { prodId: string; isFavorited: boolean }

export const { actions: recommendationsActions, reducer: recommendationsReducer } = createSlice({
  name: 'recommendations',
  initialState,
  reducers: {
    pageArrived: (state, { payload }: PayloadAction<Page>): RecommendationsState => ({
      ...state,
      ...settled,
      recommendations: [
        ...(state.isRecommendationsRefreshing ? [] : state.recommendations),
        ...payload.products,
      ],
      listNumber: state.listNumber + Number(state.isRecommendationsRefreshing),
      recommendationsOffset: payload.recommendationsOffset ?? state.recommendationsOffset,
      isRecommendationsEnd: false,
      errorOnFetchRecommendations: false,
    }),
    pageFailed: (state) => ({
      ...state,
      ...settled,
      isRecommendationsEnd: false,
      errorOnFetchRecommendations: true,
    }),
    /** Also ends the loading state. */
    feedEnded: (state) => ({ ...state, ...settled, isRecommendationsEnd: true }),
    updateErrorOnFetchRecommendations: (state, { payload }: PayloadAction<boolean>) => ({
      ...state,
      errorOnFetchRecommendations: payload,
    }),
    updateRecommendationsRefreshing: (state, { payload }: PayloadAction<boolean>) => ({
      ...state,
      isRecommendationsRefreshing: payload,
    }),
    updateRecommendationsLoadingSpinner: (state, { payload }: PayloadAction<boolean>) => ({
      ...state,
      showRecommendationsLoadingSpinner: payload,
    }),
    updateCategoriesOffset: (state, { payload }: PayloadAction<number>) => ({
      ...state,
      categoriesOffset: payload,
    }),
    resetRecommendationsToRefresh: (state) => ({ ...state, categoriesOffset: 0, recommendationsOffset: 0 }),
    feedReset: ({ productList, cartProductsCount, listNumber }) => ({
      ...initialState,
      productList,
      cartProductsCount,
      listNumber: listNumber + 1,
    }),
    productMarked: (state, { payload: { prodId, isFavorited } }: PayloadAction<Mark>) => {
      const mark = (product: ExploreProduct) =>
        product.prodId === prodId ? { ...product, isFavorited } : product
      return {
        ...state,
        recommendations: state.recommendations.map(mark),
        productList: state.productList.map(mark),
      }
    },
    productListAsked: (state) => ({ ...state, showProductListLoadingSpinner: true }),
    /** Without a payload loading failed, and the former list stays. */
    productListArrived: (state, { payload }: PayloadAction<ExploreProduct[] | undefined>) => ({
      ...state,
      productList: payload ?? state.productList,
      showProductListLoadingSpinner: false,
    }),
    setCartCount: (state, { payload }: PayloadAction<number | undefined>) => ({
      ...state,
      cartProductsCount: payload ?? 0,
    }),
  },
})
