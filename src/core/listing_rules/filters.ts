import { formatMoney } from '../formats'

export type SearchFilter = { id: string; filtered?: boolean; options?: { filtered?: boolean }[] }

export const selectedFilters = <Filter extends SearchFilter>(filters: readonly Filter[] | null | undefined) =>
  (filters ?? []).filter(({ filtered }) => filtered)

/** How many options are selected; the filter that is the page's own category doesn't count as a choice. */
export function numberOfSelectedFilters(
  filters: readonly SearchFilter[] | null | undefined,
  excludedIds: readonly string[] | null = [],
) {
  const selected = selectedFilters(filters)
  const options = selected.flatMap(({ options }) => options ?? []).filter(({ filtered }) => filtered)
  const excluded = selected.some(({ id }) => excludedIds?.includes(id)) ? 1 : 0
  return Math.max(0, options.length - excluded)
}

/** The count as a button shows it after its title: " (2)". */
export function numberOfSelectedFiltersFormatted(...selection: Parameters<typeof numberOfSelectedFilters>) {
  const count = numberOfSelectedFilters(...selection)
  return count ? ` (${count})` : undefined
}

/** Whether the options of a filter are price ranges. */
export const isPrice = ({ id }: SearchFilter) => id.toLowerCase() === 'price_salessolution'

/** The label of a price range such as "50:100"; nothing without a range or without products in it. */
export function formatPriceRangeFilter(range: string | null | undefined, count: unknown) {
  const [low, high] = range?.split(':') ?? []
  if (!low || !high || !count) return ''
  const from = formatMoney(low)
  const to = formatMoney(high)
  return from === '0,00' ? `até R$ ${to}` : `R$ ${from} à R$ ${to}`
}

export const replaceFilterSeparators = (text: string) => text.replaceAll('%3A', ':').replaceAll('%2C', ',')

/** Filter text as the slug request takes it: encoded once, with flags written as words. */
export const replaceSpecialChars = (text: string) =>
  text
    .replace('[', '%5B')
    .replace('{', '%7B')
    .replace('}', '%7D')
    .replace(']', '%5D')
    .replaceAll('%25', '%')
    .replaceAll('fixed%22:0', 'fixed%22:false')
    .replaceAll('fixed%22:1', 'fixed%22:true')
