import type { SlugResult } from '../../core/api'

const lists = ['breadcrumb', 'filters', 'aggregations']

/**
 * A page as the site or the shell tells it, as a record or as its JSON; empty where it can't be read.
 * What is null counts as missing, and so does anything else that stands in the place of a list.
 */
export function readSlug(slug: SlugResult | string | null | undefined): SlugResult {
  const page = typeof slug === 'string' ? parse(slug) : slug
  return Object.fromEntries(
    Object.entries(page ?? {}).flatMap(([field, value]) => {
      if (value === null || (lists.includes(field) && !Array.isArray(value))) return []
      return [[field, Array.isArray(value) ? value.filter((item) => item !== null) : value]]
    }),
  )
}

function parse(text: string) {
  try {
    return JSON.parse(text) as SlugResult | null
  } catch {
    return {}
  }
}
