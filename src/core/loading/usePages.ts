import { useEffectEvent, useLayoutEffect, useState, type SetStateAction } from 'react'
import { createRunner } from './createRunner'
import { useWrittenState } from './useWrittenState'

export type Page<Item, Position> = { items: Item[]; next: Position | undefined }
type Pages<Item, Position> = Page<Item, Position> & { status: 'loading' | 'failed' | 'ready' }

/** A list that grows page by page, with one request in flight. `loadMore` also retries after a failure. */
export function usePages<Item, Position>(
  first: Position,
  load: (position: Position, signal: AbortSignal) => Promise<Page<Item, Position>>,
) {
  const [pages, setPages, read] = useWrittenState<Pages<Item, Position>>({
    items: [],
    next: first,
    status: 'loading',
  })
  const [loads] = useState(() => createRunner<SetStateAction<Pages<Item, Position>>>(setPages))

  const loadNext = () =>
    loads.nextPage(async ({ signal, write }) => {
      const { next } = read()
      if (next === undefined) return
      await load(next, signal).then(
        (page) => write(({ items }) => ({ ...page, items: [...items, ...page.items], status: 'ready' })),
        () => write((current) => ({ ...current, status: 'failed' })),
      )
    })
  const loadFirst = useEffectEvent(loadNext)
  useLayoutEffect(() => {
    loads.begin()
    void loadFirst()
    return loads.cancel
  }, [loads])

  function loadMore() {
    if (pages.status === 'failed') setPages({ ...pages, status: pages.items.length ? 'ready' : 'loading' })
    void loadNext()
  }
  return { ...pages, loadMore }
}
