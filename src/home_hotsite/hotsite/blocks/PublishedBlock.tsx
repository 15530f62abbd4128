import { drawPublished } from '../../../content_engine'
import type { HotsiteEntry } from '../../../listing'
import { useBlockPage } from './useBlockPage'

/** What editors published at one place of the page. */
export function PublishedBlock({ entry }: { entry: HotsiteEntry }) {
  const page = useBlockPage()
  return entry.component?.type ? drawPublished(entry.component, { ...page, publication: entry }) : null
}
