import { createAction, type UnknownAction } from '@reduxjs/toolkit'
import type { ById } from '../calls/follow'
import { customerChanged } from './customerChanged'

export type Vote = 'like' | 'dislike'
/** A vote on a review or an answer. `record` is the review or answer as it was before the vote. */
type Cast = { readonly id: string; readonly vote: Vote; readonly record: object }

/** Reports a vote that the back end has accepted. */
export const voted = createAction<Cast>('VOTED')

/** The customer's votes, by the id of the review or answer. */
export function votes(state: ById<Cast> = {}, action: UnknownAction): ById<Cast> {
  if (customerChanged.match(action)) return {}
  return voted.match(action) ? { ...state, [action.payload.id]: action.payload } : state
}
