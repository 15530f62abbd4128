import { useEffectEvent, useLayoutEffect, useState, type SetStateAction } from 'react'
import { logFailure } from '../failures'
import { createRunner } from './createRunner'
import { useWrittenState } from './useWrittenState'

export type Page<Item, Position> = { items: Item[]; next: Position | undefined }
type Status = 'loading' | 'failed' | 'ready'
type Key = string | number | undefined
type Pages<Item, Position> = Page<Item, Position> & { status: Status; key: Key }

/** What follows the loaded items: nothing, a next page, which loads as the list's end gets near, or a page that failed. */
export type Rest = 'none' | 'coming' | 'failed'
export const restOf = (hasMore = false, hasFailed = false): Rest =>
  hasMore ? (hasFailed ? 'failed' : 'coming') : 'none'

/**
 * A list that loads page by page, one request at a time. When a page fails, those before it stay. A new `key` starts a
 * new list in the same component.
 */
export function usePages<Item, Position>(
  first: Position,
  load: (position: Position, signal: AbortSignal) => Promise<Page<Item, Position>>,
  key?: Key,
) {
  const start = (of: Key): Pages<Item, Position> => ({ items: [], next: first, status: 'loading', key: of })
  const [pages, setPages, read] = useWrittenState(start(key))
  const [loads] = useState(() => createRunner<SetStateAction<Pages<Item, Position>>>(setPages))

  const loadNext = () =>
    loads.nextPage(async ({ signal, write, isCurrent }) => {
      const { next } = read()
      if (next === undefined) return
      await load(next, signal).then(
        (page) =>
          write(({ items, ...list }) => ({
            ...list,
            ...page,
            items: [...items, ...page.items],
            status: 'ready',
          })),
        (failure: unknown) => {
          if (isCurrent()) logFailure('usePages error: ', failure)
          write((current) => ({ ...current, status: 'failed' }))
        },
      )
    })
  const loadFirst = useEffectEvent((wanted: Key) => {
    if (read().key !== wanted) setPages(start(wanted))
    void loadNext()
  })
  useLayoutEffect(() => {
    loads.begin()
    loadFirst(key)
    return loads.cancel
  }, [loads, key])

  const { items, next, status } = pages
  return {
    items,
    /** The list counts as failed only while it has nothing to show. */
    status: items.length ? 'ready' : status,
    rest: restOf(next !== undefined, status === 'failed'),
    /** For the end of the list; what failed waits for `retry`. */
    loadMore: () => void (read().status !== 'failed' && loadNext()),
    retry: () => {
      setPages((current) => ({ ...current, status: 'loading' }))
      void loadNext()
    },
  }
}
