import { createSlice, type PayloadAction } from '@reduxjs/toolkit'
import { followRequest } from '../store/followRequest'
import { addressAdd, addressEdit, addressGetAll } from './addressRequests'
import type { AddressState, PartnerAddress } from './PartnerAddress'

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
