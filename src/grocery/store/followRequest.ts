import type { ActionReducerMapBuilder } from '@reduxjs/toolkit'
import type { createRequest } from './createRequest'

type Phases<Fields extends object> = Pick<
  ReturnType<typeof createRequest<never, Fields>>,
  'pending' | 'error' | 'success'
>

/** Has a slice take over what a request brings, and note under `flag` whether it is under way. */
export function followRequest<State extends { pending: object }, Fields extends Partial<State>>(
  builder: ActionReducerMapBuilder<State>,
  { pending, error, success }: Phases<Fields>,
  flag?: keyof State['pending'],
) {
  const mark = (slice: State, isPending: boolean): State =>
    flag ? { ...slice, pending: { ...slice.pending, [flag]: isPending } } : slice
  builder
    .addCase(pending, (slice) => mark(slice as State, true))
    .addCase(error, (slice) => mark(slice as State, false))
    .addCase(success, (slice, { payload }) => mark({ ...(slice as State), ...payload }, false))
}
