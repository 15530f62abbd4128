import { createSlice } from '@reduxjs/toolkit'
import type { TessikState } from './tessikRecords'
import { tessikGet } from './tessikRequests'

const initialState: TessikState = {}

export const { reducer: tessikReducer } = createSlice({
  name: 'tessik',
  initialState,
  reducers: {},
  extraReducers: (builder) =>
    builder.addCase(tessikGet.success, (tessik, { payload: { typeScreen, position, component } }) => ({
      ...tessik,
      [typeScreen]: { ...tessik[typeScreen], [position]: component },
    })),
})
