import type { StateFromReducersMapObject, Store, UnknownAction } from '@reduxjs/toolkit'
import type { ShownProducts } from './choice/shownProducts'
import type { setCookie } from './session/cookies'
import type { pageSlices, sharedSlices } from './slices'

export type SharedState = StateFromReducersMapObject<typeof sharedSlices>
type OwnState = StateFromReducersMapObject<typeof pageSlices>
/** The state as one open page sees it: the shared state, the page's own, and what is derived from them. */
export type ProductState = Omit<SharedState, 'entities'> & OwnState & ShownProducts

export type PageDispatch = {
  /** Resolves once the cookie is stored. */
  (cookie: ReturnType<typeof setCookie>): Promise<unknown>
  <Result>(thunk: PageThunk<Result>): Result
  (action: UnknownAction): unknown
}
export type PageThunk<Result = void> = (dispatch: PageDispatch, getState: () => ProductState) => Result
export type PageStore = Omit<Store<ProductState>, 'dispatch'> & { dispatch: PageDispatch }
