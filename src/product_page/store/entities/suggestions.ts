import { defineCall } from '../calls/defineCall'
import { entriesSlice, type CallFlags } from '../calls/follow'

export type Suggestion = { readonly title: string; readonly text: string; readonly href?: string }
type Suggestions = CallFlags & { readonly result?: readonly Suggestion[] }

export const suggestionsCall = defineCall<readonly Suggestion[]>('FETCH_LUMVAR')

/** Popular searches by category id. */
export const suggestions = entriesSlice<Suggestions>(({ follow }) => [
  follow(suggestionsCall, { answered: (result) => ({ result }) }),
])
