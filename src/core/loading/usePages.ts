import { useEffect, useEffectEvent, useRef, useState } from 'react'

export type Page<Item, Position> = { items: Item[]; next: Position | undefined }
type Pages<Item, Position> = Page<Item, Position> & { status: 'loading' | 'failed' | 'ready' }

/** A list that grows page by page, with one request in flight. `loadMore` also retries after a failure. */
export function usePages<Item, Position>(
  first: Position,
  load: (position: Position) => Promise<Page<Item, Position>>,
) {
  const [pages, setPages] = useState<Pages<Item, Position>>({ items: [], next: first, status: 'loading' })
  const inFlight = useRef(false)

  function loadNext() {
    if (inFlight.current || pages.next === undefined) return
    inFlight.current = true
    load(pages.next)
      .then((page) =>
        setPages(({ items }) => ({ items: [...items, ...page.items], next: page.next, status: 'ready' })),
      )
      .catch(() => setPages((current) => ({ ...current, status: 'failed' })))
      .finally(() => (inFlight.current = false))
  }
  const loadFirst = useEffectEvent(loadNext)
  useEffect(() => loadFirst(), [])

  function loadMore() {
    if (pages.status === 'failed') setPages({ ...pages, status: pages.items.length ? 'ready' : 'loading' })
    loadNext()
  }
  return { ...pages, loadMore }
}
