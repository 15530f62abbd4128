import { createAction } from '@reduxjs/toolkit'

/** The key of a call, such as a product's id, and when it was answered. */
export type CallMeta = { readonly key: string; readonly lastFetched?: string }

type Settings = {
  /** The action type of a failure, if it isn't the usual one. */
  failureName?: string
  /** Whether the answer belongs to the logged-in customer. It is dropped if another one has logged in since. */
  ofCustomer?: boolean
}

/** Creates the three actions that report a call to the store: request, success and failure. */
export function defineCall<Answer, Failure = string | undefined>(name: string, settings: Settings = {}) {
  const { failureName = `${name}_FAILURE`, ofCustomer = false } = settings
  return {
    name,
    ofCustomer,
    request: createAction(`${name}_REQUEST`, (key: string, question?: string) => ({
      payload: question,
      meta: { key } as CallMeta,
    })),
    success: createAction(`${name}_SUCCESS`, (payload: Answer, key: string) => ({
      payload,
      meta: { key, lastFetched: String(new Date()) } as CallMeta,
    })),
    failure: createAction(failureName, (payload: Failure, key: string) => ({
      payload,
      error: true,
      meta: { key } as CallMeta,
    })),
  }
}
export type Call<Answer, Failure = string | undefined> = ReturnType<typeof defineCall<Answer, Failure>>
