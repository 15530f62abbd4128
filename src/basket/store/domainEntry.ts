/*
 * Builds the parts from which slices for back-end answers are made: action types, action creators
 * and reducers, all derived from keys such as `SELECTED_FREIGHT`. `createDomain` joins them: a key
 * gives four action types, these give the creators, and a reducer per key looks after one entry of
 * the slice. An entry goes from NOT_REQUESTED through REQUESTED to FULFILLED or FAILED. The
 * slice's reducer offers an action to all its entries and keeps the old object if none of them
 * changed.
 */
import type { UnknownAction } from '@reduxjs/toolkit'
import { changeCase } from './changeCase'
import { reducerOf } from './reducerOf'

export const STATUS = {
  NOT_REQUESTED: 'NOT_REQUESTED',
  REQUESTED: 'REQUESTED',
  FULFILLED: 'FULFILLED',
  FAILED: 'FAILED',
} as const
type Status = keyof typeof STATUS

/** A back end's last answer, which stays while the next one loads. */
export type DomainEntry<Data> = { data: Data | null; error: unknown; status: Status }

/**
 * Entries share this one object, so resetting an untouched entry gives the same reference and
 * doesn't count as a change.
 */
const initialEntry: DomainEntry<never> = { data: null, error: null, status: 'NOT_REQUESTED' }

/** Resets every domain slice, and the customer with them. */
export const RESET_DOMAIN_DATA = 'RESET_DOMAIN_DATA'
export const createResetDomainDataAction = () => ({ type: RESET_DOMAIN_DATA })

type ActionTypeSet = Record<'REQUESTED' | 'FULFILLED' | 'RESET_DATA' | 'FAILED', string>
export const createActionTypeSet = <Key extends string>(key: Key) =>
  ({
    REQUESTED: `${key}_REQUESTED`,
    FULFILLED: `${key}_FULFILLED`,
    RESET_DATA: `${key}_RESET_DATA`,
    FAILED: `${key}_FAILED`,
  }) as const satisfies ActionTypeSet

export const makeActionCreators = <Data = unknown>(types: ActionTypeSet) => ({
  createRequestedAction: () => ({ type: types.REQUESTED }),
  createFulfilledAction: (data?: Data) => ({ type: types.FULFILLED, payload: data }),
  createFailedAction: (error?: unknown) => ({ type: types.FAILED, payload: error }),
  createResetDataAction: () => ({ type: types.RESET_DATA }),
})
type ActionCreators<Data> = ReturnType<typeof makeActionCreators<Data>>

type Entry = DomainEntry<unknown>
/** The reducer for the answers of one back end. A failure clears the data, unless `keepsData` is set. */
export const createEntryReducer = (types: ActionTypeSet, { keepsData = false } = {}) =>
  reducerOf<Entry, Record<string, unknown>>(initialEntry, {
    // The data and the error of the answer before stay until the next one arrives, so a reader
    // must look at `status` to know whether they are current.
    [types.REQUESTED]: (entry) => ({ ...entry, status: 'REQUESTED' }),
    [types.FULFILLED]: (_entry, data) => ({ data, error: null, status: 'FULFILLED' }),
    [types.FAILED]: ({ data }, error) => ({
      data: keepsData ? data : null,
      error,
      status: 'FAILED',
    }),
    ...(!keepsData && { [types.RESET_DATA]: () => initialEntry }),
  })

/**
 * Turns a key into its entry's name at the type level, word by word: `SELECTED_FREIGHT` gives
 * `SelectedFreight`, and `EntryName` then lowers the first letter. It must agree with `camelize`
 * in `changeCase`, which makes the names at run time, because the casts below hide a mismatch from
 * the compiler.
 */
type Pascal<Key extends string> = Key extends `${infer First}_${infer Rest}`
  ? `${Capitalize<Lowercase<First>>}${Pascal<Rest>}`
  : Capitalize<Lowercase<Key>>
type EntryName<Key extends string> = Uncapitalize<Pascal<Key>>
type DomainSlice<Answers> = {
  [Key in keyof Answers & string as EntryName<Key>]: DomainEntry<Answers[Key]>
}

/** The reducer of a record of entries: the one of the key `SELECTED_FREIGHT` is named `selectedFreight`. */
export function createDomainReducer<Answers>(table: Record<keyof Answers & string, ActionTypeSet>) {
  const reducers = Object.entries<ActionTypeSet>(table).map(
    ([key, types]) => [changeCase('camelize', key), createEntryReducer(types)] as const,
  )
  // Built once, so that the starting state and a reset of all domains give the same object.
  const initial = Object.fromEntries(reducers.map(([name]) => [name, initialEntry as Entry]))
  const reduce = (slice: Record<string, Entry> = initial, action: UnknownAction) => {
    if (action.type === RESET_DOMAIN_DATA) return initial
    const next = Object.fromEntries(reducers.map(([name, reducer]) => [name, reducer(slice[name], action)]))
    // `next` is a new object after any action. Returning the old slice when the entries are
    // identical keeps its reference, so code that compares references sees no change.
    return reducers.some(([name]) => next[name] !== slice[name]) ? next : slice
  }
  return reduce as unknown as (
    slice: DomainSlice<Answers> | undefined,
    action: UnknownAction,
  ) => DomainSlice<Answers>
}

/** A domain slice, from the keys of its entries. `Answers` tells what each one holds. */
export function createDomain<Answers>(keys: (keyof Answers & string)[]) {
  type Table<Value> = Record<keyof Answers & string, Value>
  // `Object.fromEntries` forgets which keys it was given, hence the casts here and below.
  const actionTypes = Object.fromEntries(
    keys.map((key) => [key, createActionTypeSet(key)]),
  ) as Table<ActionTypeSet>
  const actionCreators = Object.fromEntries(
    keys.map((key) => [key, makeActionCreators(actionTypes[key])]),
  ) as unknown as { [Key in keyof Answers & string]: ActionCreators<Answers[Key]> }
  return { actionTypes, actionCreators, reducer: createDomainReducer<Answers>(actionTypes) }
}
