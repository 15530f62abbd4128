import { createAction } from '@reduxjs/toolkit'

/** What a call is about, such as a product's id, and when it was answered. */
export type CallMeta = { readonly key: string; readonly lastFetched?: string }

type Settings = {
  /** Some failures have a name of their own. */
  failureName?: string
  /** Its answer belongs to the customer who is logged in as it is asked. */
  ofCustomer?: boolean
}

/** The three actions by which the store learns of a call to a back end: asked, then answered or failed. */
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
