import type { UnknownAction } from '@reduxjs/toolkit'

/** A slice that changes by the actions of a table and by no others. */
export const reducerOf =
  <Slice>(initial: Slice, effects: Record<string, (slice: Slice, payload: never) => Slice>) =>
  (slice: Slice = initial, { type, payload }: UnknownAction): Slice =>
    Object.hasOwn(effects, type) ? effects[type]!(slice, payload as never) : slice
