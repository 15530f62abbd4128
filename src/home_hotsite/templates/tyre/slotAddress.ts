type Slot = { url?: string; position?: string; pageSlug?: string; query?: string }

/** Where a slot's publication is read; none while something of it is missing. */
export function slotAddress({ url, position, pageSlug = '', query }: Slot) {
  const [page] = pageSlug.split('?')
  if (!url || !position || !page) return undefined
  return `${url}/${position}${page}${query ? `?${query}` : ''}`
}
