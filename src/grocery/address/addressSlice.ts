import { createSlice, type PayloadAction } from '@reduxjs/toolkit'
import { followRequest } from '../store/followRequest'
import { addressAdd, addressEdit, addressGetAll } from './addressRequests'
import type { PartnerAddress } from './PartnerAddress'

export type AddressState = {
  /** None until the partner has told them. */
  addresses?: PartnerAddress[]
  /** Whether the address dialog shows its form. */
  formAddressIsOpen: boolean
  /** What the form starts with: an address to change, or nothing. */
  formAddressInitialValues: PartnerAddress
  pending: { getAll?: boolean }
}
const initialState: AddressState = { formAddressIsOpen: false, formAddressInitialValues: {}, pending: {} }

export const { actions: addressActions, reducer: addressReducer } = createSlice({
  name: 'address',
  initialState,
  reducers: {
    addressFormOpen: (slice, { payload = {} }: PayloadAction<PartnerAddress | undefined>) => ({
      ...slice,
      formAddressIsOpen: true,
      formAddressInitialValues: payload,
    }),
    addressFormClose: (slice) => ({
      ...slice,
      formAddressIsOpen: false,
      formAddressInitialValues: {},
    }),
  },
  extraReducers: (builder) => {
    followRequest(builder, addressGetAll, 'getAll')
    followRequest(builder, addressAdd)
    followRequest(builder, addressEdit)
  },
})
