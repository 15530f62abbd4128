import { useEffect, useEffectEvent, useState } from 'react'
import { logFailure } from '../../core/failures'
import { createRunner, useWrittenState, type Rest } from '../../core/loading'
import { categoriesOf, type Profile } from './profiles'
import { pageSize, searchCategories, type Found } from './searchCategories'

type Finds = { categories: string; offset: number; rest: Rest }

/**
 * Searches the categories of the chosen profiles, page by page. A new choice starts at its first page, since it may have
 * fewer products than were already shown. A choice that is remembered from an earlier visit is searched at once.
 */
export function useFinds(choice: Profile[] | undefined, take: (found: Found[]) => Promise<void> | void) {
  const [finds, setFinds, read] = useWrittenState<Finds>({ categories: '', offset: 0, rest: 'none' })
  const [loads] = useState(() => createRunner<Finds>(setFinds))
  const wanted = categoriesOf(choice ?? [])

  function loadMore() {
    if (!wanted.length) return
    const categories = wanted.join()
    if (read().categories !== categories) loads.begin().write({ categories, offset: 0, rest: 'coming' })
    void loads.nextPage(async ({ isCurrent, write }) => {
      const { offset } = read()
      write({ categories, offset, rest: 'coming' })
      try {
        const found = await searchCategories(wanted, offset)
        if (!isCurrent()) return
        await take(found)
        const rest = found.length < pageSize ? 'none' : 'coming'
        write({ categories, offset: offset + pageSize, rest })
      } catch (failure) {
        logFailure('Explorer error', failure)
        write({ categories, offset, rest: 'failed' })
      }
    })
  }

  const isRead = choice !== undefined
  const start = useEffectEvent(loadMore)
  useEffect(() => {
    if (isRead) start()
    return loads.cancel
  }, [isRead, loads])

  return {
    rest: wanted.length ? finds.rest : 'none',
    /** Changes with each page that has arrived. */
    page: `${finds.categories} ${finds.offset}`,
    loadMore,
  }
}
