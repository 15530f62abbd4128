import { Constants } from './Constants'

/** The term that a search link holds, as customers read it; further parameters follow it. */
export const getSearchTermFromURL = (url: string) =>
  url
    .replace(Constants.SEARCH_PREFIX, '')
    .replace(/&\w+=.*/s, '')
    .replaceAll('-', ' ')
    .replace(/^\//, '')

/** A search term for a site path: without accents, and each run of blanks as one "-". */
export const formatSearchTerm = (text = '') =>
  text
    .normalize('NFD')
    .replace(/[\u0300-\u036f]/g, '')
    .replace(/\s{2,}/g, '-')
