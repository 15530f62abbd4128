import type { UnknownAction } from '@reduxjs/toolkit'

/** For each type of action, how its payload changes the slice. */
type Effects<Slice, Payloads> = {
  [Type in keyof Payloads]: (slice: Slice, payload: Payloads[Type]) => Slice
}

/** Makes a reducer from a table of action types. */
export const reducerOf =
  <Slice, Payloads>(initial: Slice, effects: Effects<Slice, Payloads>) =>
  (slice: Slice = initial, { type, payload }: UnknownAction): Slice =>
    Object.hasOwn(effects, type)
      ? effects[type as keyof Payloads](slice, payload as Payloads[keyof Payloads])
      : slice
