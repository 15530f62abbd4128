import { useState } from 'react'
import { usePages } from '../../../core/loading'
import type { Outcome } from '../state/records'

const pageSize = 24

/**
 * A list of the catalogue, page by page. `first` is the whole answer to the first page, with `error` where there is
 * nothing. When the question changes, the list must start over: change the `key` of the hook or of its component.
 */
export function useCataloguePages<Item, Answer extends Outcome>(
  ask: (part: { limit: number; offset?: number }) => Promise<Answer>,
  itemsOf: (answer: Answer) => Item[] | undefined,
  key?: string | number,
) {
  const [first, setFirst] = useState<Answer>()
  const load = async (offset: number, signal: AbortSignal) => {
    const answer = await ask({ limit: pageSize, offset: offset || undefined })
    if (!offset && !signal.aborted) setFirst(answer)
    if (answer.error && !answer.error.isEmpty) throw new Error(answer.error.title)
    const items = (!answer.error && itemsOf(answer)) || []
    return { items, next: items.length ? offset + pageSize : undefined }
  }
  const pages = usePages(0, load, key)
  return { ...pages, first }
}
