import type { SlugResult } from '../../../core/api'

/** The page that the shell resolved, which comes as a record or as its JSON; empty where it can't be read. */
export function readSlug(slug: SlugResult | string | null | undefined): SlugResult {
  if (typeof slug !== 'string') return slug ?? {}
  try {
    return (JSON.parse(slug) as SlugResult | null) ?? {}
  } catch {
    return {}
  }
}
