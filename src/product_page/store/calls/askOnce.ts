import type { PageDispatch } from '../productState'

const awaited = new WeakMap<PageDispatch, Map<string, Promise<unknown>>>()

/** Asks something once: who wants to know the same while the answer is on its way waits for that one. */
export function askOnce<Answer>(page: PageDispatch, question: string, ask: () => Promise<Answer>) {
  const ofPage = awaited.get(page) ?? new Map<string, Promise<unknown>>()
  awaited.set(page, ofPage)
  const known = ofPage.get(question) as Promise<Answer> | undefined
  if (known) return known
  const asked = ask().finally(() => ofPage.delete(question))
  ofPage.set(question, asked)
  return asked
}
