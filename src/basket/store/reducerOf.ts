import type { UnknownAction } from '@reduxjs/toolkit'

/** What each action does to a slice, by its type, with the payload that it brings. */
type Effects<Slice, Payloads> = {
  [Type in keyof Payloads]: (slice: Slice, payload: Payloads[Type]) => Slice
}

/** A slice that changes by the actions of a table and by no others. */
export const reducerOf =
  <Slice, Payloads>(initial: Slice, effects: Effects<Slice, Payloads>) =>
  (slice: Slice = initial, { type, payload }: UnknownAction): Slice =>
    Object.hasOwn(effects, type)
      ? effects[type as keyof Payloads](slice, payload as Payloads[keyof Payloads])
      : slice
