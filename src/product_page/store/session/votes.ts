import { createAction, type UnknownAction } from '@reduxjs/toolkit'
import type { ById } from '../calls/follow'
import { customerChanged } from './customerChanged'

export type Vote = 'like' | 'dislike'
/** A vote on a review or an answer, with the record that doesn't count it yet. */
type Cast = { readonly id: string; readonly vote: Vote; readonly record: object }

/** Tells of a vote that the back end has taken. */
export const voted = createAction<Cast>('VOTED')

/** The customer's votes by the id of what they are about. */
export function votes(state: ById<Cast> = {}, action: UnknownAction): ById<Cast> {
  if (customerChanged.match(action)) return {}
  return voted.match(action) ? { ...state, [action.payload.id]: action.payload } : state
}
