/*
 * Keeps the checkout's texts in a slice of the state, which changes with the three actions of one
 * request.
 */
import { createActionTypeSet, makeActionCreators } from './domainEntry'
import { reducerOf } from './reducerOf'

type Texts = Record<string, string | undefined>
type StaticContent = { components: Texts | null; isFetching: boolean; error: unknown }

export const initialState: StaticContent = { components: null, isFetching: false, error: null }
export const TESSIK = createActionTypeSet('TESSIK')
export const tessikActionCreators = makeActionCreators<Texts>(TESSIK)

/** The published texts of the checkout, by their content type. */
export const reducer = reducerOf(initialState, {
  // The error of an earlier failure stays until an answer arrives.
  [TESSIK.REQUESTED]: (content) => ({ ...content, isFetching: true }),
  // New texts go over the old ones, so keys missing from an answer survive; spreading the initial
  // null adds nothing.
  [TESSIK.FULFILLED]: ({ components }, texts: Texts) => ({
    components: { ...components, ...texts },
    isFetching: false,
    error: null,
  }),
  [TESSIK.FAILED]: (content, error: unknown) => ({ ...content, isFetching: false, error }),
})
