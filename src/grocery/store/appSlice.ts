import { createSlice, type PayloadAction } from '@reduxjs/toolkit'
import type { PartnerAddress } from '../address/PartnerAddress'

/** The customer as the partner knows her or him. */
export type GroceryUser = {
  id: number | string | null
  has_orders?: boolean
  subscriptions?: { subscription_type_id: number }[] | null
}

/** What all of the grocery needs to know of the customer. */
export type AppState = {
  /** The customer's token at the partner; empty until the login there. */
  apiToken: string
  user: GroceryUser
  /** Where the markets deliver to. */
  address: PartnerAddress | null
  /** The postal code that a visitor gives in place of an address. */
  unloggedPostalCode: string
  /** Requests under way that the customer waits for. */
  pendingCount: number
}

const initialState: AppState = {
  apiToken: '',
  user: { id: null },
  address: null,
  unloggedPostalCode: '',
  pendingCount: 0,
}

export const { actions: appActions, reducer: appReducer } = createSlice({
  name: 'app',
  initialState,
  reducers: {
    setToken: (app, { payload }: PayloadAction<string>) => ({ ...app, apiToken: payload }),
    setUser: (app, { payload }: PayloadAction<AppState['user']>) => ({ ...app, user: payload }),
    setAddress: (app, { payload }: PayloadAction<PartnerAddress | null>) => ({ ...app, address: payload }),
    setUnloggedPostalCode: (app, { payload }: PayloadAction<string>) => ({
      ...app,
      unloggedPostalCode: payload,
    }),
    pending: (app, { payload: isBusy }: PayloadAction<boolean>) => ({
      ...app,
      pendingCount: app.pendingCount + (isBusy ? 1 : -1),
    }),
    /** After a logout at the partner the customer goes on as a visitor. Requests on their way still count down. */
    confirmLogout: ({ pendingCount }) => ({ ...initialState, pendingCount }),
  },
})
