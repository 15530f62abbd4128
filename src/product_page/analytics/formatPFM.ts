import type { PageLocation } from '../product/visit'

/** Where on the site the visitor came from, as the shop's reports read it. */
export function formatPFM(query: PageLocation['query'] = {}) {
  const { pfm_type, pfm_page, pfm_carac, pfm_pos, pfm_index } = query
  return { pfm: pfm_type ? [pfm_type, pfm_page, pfm_carac, pfm_pos, pfm_index].join('|') : '' }
}
