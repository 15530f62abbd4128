import type {
  ActionCreatorWithoutPayload,
  ActionCreatorWithPayload,
  ActionReducerMapBuilder,
} from '@reduxjs/toolkit'

type Phases<Fields> = {
  pending: ActionCreatorWithoutPayload
  error: ActionCreatorWithoutPayload
  success: ActionCreatorWithPayload<Fields>
}

/** Makes a slice store what a request returns, and keep in `pending[flag]` whether it is on its way. */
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
