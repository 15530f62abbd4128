import type { UnknownAction } from '@reduxjs/toolkit'
import type { Call, CallMeta } from './defineCall'

/** The state of the call that loads an entry. */
export type CallFlags = {
  readonly isLoading?: boolean
  readonly error?: unknown
  /** When the answer arrived, as a date text. */
  readonly lastFetched?: string
}
export type ById<Entry> = Readonly<Partial<Record<string, Entry>>>

/** Entries by id, without a prototype: ids come from outside, and one may be "constructor". */
export const byId = <Entry>(...parts: readonly (ById<Entry> | undefined)[]): ById<Entry> =>
  Object.assign(Object.create(null) as object, ...parts) as ById<Entry>
type Step<Entry> = (entry: Entry, action: UnknownAction) => Entry

type Changes<Entry, Answer, Failure> = {
  answered?: (answer: Answer, entry: Entry) => Partial<Entry>
  failed?: (failure: Failure, entry: Entry) => Partial<Entry>
  asked?: (entry: Entry, question?: string) => Partial<Entry>
}
type Action<Payload> = { match: (action: unknown) => action is { type: string; payload: Payload } }

/** The functions with which a slice reacts to actions. */
type Steps<Entry> = {
  /** Updates the entry's flags with each step of a call, and stores what `answered` returns. Lists are replaced. */
  follow: <Answer, Failure>(
    call: Call<Answer, Failure>,
    changes?: Changes<Entry, Answer, Failure>,
  ) => Step<Entry>
  on: <Payload>(action: Action<Payload>, change: (entry: Entry, payload: Payload) => Entry) => Step<Entry>
}

function stepsOf<Entry>(): Steps<Entry> {
  return {
    follow:
      (call, { answered, failed, asked } = {}) =>
      (entry, action) => {
        if (call.request.match(action))
          return { ...entry, isLoading: true, error: undefined, ...asked?.(entry, action.payload) }
        if (call.failure.match(action)) {
          const { payload } = action
          return { ...entry, isLoading: false, error: payload ?? true, ...failed?.(payload, entry) }
        }
        if (!call.success.match(action)) return entry
        const { payload, meta } = action
        return {
          ...entry,
          isLoading: false,
          error: undefined,
          lastFetched: meta.lastFetched,
          ...answered?.(payload, entry),
        }
      },
    on: (action, change) => (entry, given) => (action.match(given) ? change(entry, given.payload) : entry),
  }
}
type Listen<Entry> = (steps: Steps<Entry>) => readonly Step<Entry>[]

/** A slice that holds a single entry. */
export function entrySlice<Entry>(initial: Entry, listen: Listen<Entry>) {
  const steps = listen(stepsOf())
  return (state: Entry = initial, action: UnknownAction) =>
    steps.reduce((entry, step) => step(entry, action), state)
}

/** A slice that holds many entries, each under the key of its calls. */
export function entriesSlice<Entry extends CallFlags>(listen: Listen<Entry>) {
  const steps = listen(stepsOf())
  const nothing = {} as Entry
  return (state: ById<Entry> = byId(), action: UnknownAction): ById<Entry> => {
    const { key } = (action.meta ?? {}) as Partial<CallMeta>
    if (key === undefined) return state
    const before = state[key] ?? nothing
    const entry = steps.reduce((one, step) => step(one, action), before)
    return entry === before ? state : byId(state, { [key]: entry })
  }
}
