import type { UnknownAction } from '@reduxjs/toolkit'

/** A reducer whose actions merge their payload into the state. */
export const mergingReducer =
  <State extends object>(initial: State, types: readonly string[]) =>
  (state: State = initial, action: UnknownAction): State =>
    types.includes(action.type) ? { ...state, ...(action.payload as Partial<State>) } : state
