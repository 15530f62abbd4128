import type { ThunkAction, ThunkDispatch, UnknownAction } from '@reduxjs/toolkit'
import { useDispatch, useSelector } from 'react-redux'
import type { Runner } from '../../core/loading'
import type { AddressState } from '../address/PartnerAddress'
import type { Answer } from '../dialogs/dialogRecords'
import type { TessikState } from '../banners/tessikRecords'
import type { DialogsState } from '../dialogs/dialogsSlice'
import type { StoreState } from '../markets/marketRecords'
import type { PrimeState } from '../plan/primeRecords'
import type { AppState } from './appSlice'

export type GroceryState = {
  app: AppState
  /** The markets to choose from. */
  store: StoreState
  address: AddressState
  prime: PrimeState
  tessik: TessikState
  dialogs: DialogsState
}

/** What all thunks get beside the state. */
export type GroceryTools = {
  /** The loads of one request. */
  loadsOf: (name: string) => Runner<UnknownAction>
  endLoads: () => void
  /** The callbacks for the open dialogs' answers, by the dialogs' keys. */
  answers: Map<number, (given: Answer) => void>
}

export type GroceryDispatch = ThunkDispatch<GroceryState, GroceryTools, UnknownAction>
export type GroceryThunk<Result = void> = ThunkAction<Result, GroceryState, GroceryTools, UnknownAction>

export const useGroceryDispatch = useDispatch.withTypes<GroceryDispatch>()
export const useGrocery = useSelector.withTypes<GroceryState>()
