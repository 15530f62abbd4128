import { fieldsOf, listOf, readText } from '../../core/answers'
import type { SlugResult } from '../../core/api'
import { withoutHoles } from '../../platform/withoutHoles'

const readParts = listOf({
  id: readText,
  name: readText,
  value: readText,
  aggregationType: readText,
  description: readText,
})
const readLists = (value: unknown) => (Array.isArray(value) ? readParts(value) : undefined)
const readPage = fieldsOf<SlugResult>({
  type: readText,
  id: readText,
  name: readText,
  url: readText,
  content: readText,
  redirectTo: readText,
  source: readText,
  seo: fieldsOf({ canonical: readText, h1: readText }),
  breadcrumb: readLists,
  filters: readLists,
  aggregations: readLists,
})

/**
 * A page as the site or the shell tells it, as a record or as its JSON; empty where it can't be read.
 * What is null counts as missing, and so does anything else that stands in the place of a list.
 */
export const readSlug = (slug: SlugResult | string | null | undefined): SlugResult =>
  readPage(withoutHoles(typeof slug === 'string' ? parse(slug) : slug))

function parse(text: string): unknown {
  try {
    return JSON.parse(text)
  } catch {
    return undefined
  }
}
