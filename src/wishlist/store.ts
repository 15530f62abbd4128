import { combineReducers, configureStore, Tuple, type Store, type UnknownAction } from '@reduxjs/toolkit'
import { mirrorSession } from '../core/session'
import { updateCredentials, wishlistReducer, type WishlistState } from './wishlistReducer'

type RootState = { wishlist: WishlistState }
let made: Store<RootState> | undefined

/** One store for all screens that show the list. */
export const store = () => (made ??= createStore())

export const state = () => store().getState().wishlist
export const dispatch = (action: UnknownAction) => void store().dispatch(action)

function createStore(): Store<RootState> {
  const created = configureStore({
    reducer: combineReducers({ wishlist: wishlistReducer }),
    middleware: () => new Tuple(),
  })
  mirrorSession((now, before) => created.dispatch(updateCredentials({ now, before })))
  return created
}
