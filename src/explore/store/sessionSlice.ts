import { createSlice, type PayloadAction } from '@reduxjs/toolkit'
import type { WishlistProps } from '../../wishlist'
import type { ExploreConfigs } from './records'

/** The feed's customer, and the settings that all its requests need. */
export type ExploreSession = {
  configs: ExploreConfigs
  customerId: string
  token: string
  /** The visitor, whether logged in or not. */
  qarvUID: string
  /** The page that selects the feed's content, such as "livros"; mostly none. */
  sitePage: string
  /** The settings of the saved-products service. */
  wishlistConfigs: WishlistProps['configs']
}
const initialState: ExploreSession = {
  configs: {},
  customerId: '',
  token: '',
  qarvUID: '',
  sitePage: '',
  wishlistConfigs: {},
}

export const { actions: sessionActions, reducer: sessionReducer } = createSlice({
  name: 'session',
  initialState,
  reducers: {
    sessionChanged: (session, { payload }: PayloadAction<Partial<ExploreSession>>) => ({
      ...session,
      ...payload,
    }),
  },
})
