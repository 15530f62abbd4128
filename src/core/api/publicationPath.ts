/*
 * Turns a site path into the path that its content is published under, without the leading slash:
 * with the type "department", /categoria/celulares becomes department/celulares.
 */
import { addQueryParam, isSearchURL } from '../links'
import type { SlugResult } from './slugs'

/** Where the content of a page of the site is published. */
export function setupEndpoint(sitePath: string, categoryType: string, slug: SlugResult = {}) {
  // Replacer functions keep a `$&` in the type literal; in a plain replacement string it would
  // insert the matched text.
  const path = sitePath
    .replace('/landingpage/', () => `/${categoryType}/`)
    .replace('/categoria/', () => `/${categoryType}/`)
    .replace('/marca/', '/brand/')
  return withSearchTerm(isSearchURL(path) ? path.replace('/busca?', '/search?') : path, slug).replace(
    /^\//,
    '',
  )
}

function withSearchTerm(path: string, { type, content, seo }: SlugResult) {
  if (type !== 'search' || !content || !seo?.canonical) return path
  return addQueryParam(path.replace(seo.canonical, '/search'), 's_term', content)
}
