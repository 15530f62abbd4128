import type { PageDispatch } from '../productState'

const awaited = new WeakMap<PageDispatch, Map<string, Promise<unknown>>>()

/** Sends a request once: callers with the same question share the pending one. */
export function askOnce<Answer>(page: PageDispatch, question: string, ask: () => Promise<Answer>) {
  const ofPage = awaited.get(page) ?? new Map<string, Promise<unknown>>()
  awaited.set(page, ofPage)
  const known = ofPage.get(question) as Promise<Answer> | undefined
  if (known) return known
  const asked = ask().finally(() => ofPage.delete(question))
  ofPage.set(question, asked)
  return asked
}
