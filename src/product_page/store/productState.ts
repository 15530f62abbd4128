import type { StateFromReducersMapObject, Store, UnknownAction } from '@reduxjs/toolkit'
import type { ShownProducts } from './choice/shownProducts'
import type { setCookie } from './session/cookies'
import type { pageSlices, sharedSlices } from './slices'

export type SharedState = StateFromReducersMapObject<typeof sharedSlices>
type OwnState = StateFromReducersMapObject<typeof pageSlices>
/** The store's state as one open page sees it, with what follows from it. */
export type ProductState = Omit<SharedState, 'entities'> & OwnState & ShownProducts

export type PageDispatch = {
  /** Completes when the cookie is written. */
  (cookie: ReturnType<typeof setCookie>): Promise<unknown>
  <Result>(thunk: PageThunk<Result>): Result
  (action: UnknownAction): unknown
}
export type PageThunk<Result = void> = (dispatch: PageDispatch, getState: () => ProductState) => Result
export type PageStore = Omit<Store<ProductState>, 'dispatch'> & { dispatch: PageDispatch }
