import type { SlugResult } from '../../core/api'

/** The seller of a listing: the page's own on a seller's page, else the one that the screen was given. */
export const getSellerId = (page: SlugResult | null | undefined, fallback?: string | null) =>
  (page?.type === 'seller' && page.id) || fallback || undefined
