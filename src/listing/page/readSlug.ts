import { readRecord, readRecords } from '../../core/answers'
import { each, readFields, texts, within, type Readers, type SlugResult } from '../../core/api'
import { withoutHoles } from '../../platform/withoutHoles'

const part = texts('id', 'name', 'value', 'aggregationType', 'description')
const readParts = (value: unknown) =>
  Array.isArray(value) ? readRecords(value, (one) => readFields(one, part)) : undefined
const fields: Readers = {
  ...texts('type', 'id', 'name', 'url', 'content', 'redirectTo', 'source'),
  ...each(readParts, 'breadcrumb', 'filters', 'aggregations'),
  seo: within(texts('canonical', 'h1')),
}

/**
 * A page as the site or the shell tells it, as a record or as its JSON; empty where it can't be read.
 * What is null counts as missing, and so does anything else that stands in the place of a list.
 */
export const readSlug = (slug: SlugResult | string | null | undefined): SlugResult =>
  readFields(readRecord(withoutHoles(typeof slug === 'string' ? parse(slug) : slug)), fields)

function parse(text: string): unknown {
  try {
    return JSON.parse(text)
  } catch {
    return undefined
  }
}
