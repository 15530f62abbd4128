import { createSlice } from '@reduxjs/toolkit'
import { tessikGet, type PublishedComponent } from './tessikRequests'

/** What is published, by kind of screen and place. */
export type TessikState = Record<string, Record<string, PublishedComponent | undefined> | undefined>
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
