/*
 * Works out which search source a page's requests name, and writes the delivery filter. The link
 * is asked first, by its path and then by its origin parameter; the filter id decides only when
 * the link says nothing. Settings are read anew on each call, so nothing is kept here between
 * calls.
 */
import { extrasOf, readList, type ListSetting } from '../config'
import { Constants } from './Constants'

type HotsiteSettings = {
  vesmerPathSources: ListSetting
  tirvuSearchFilterIds: ListSetting
  tirvuPrimeFilterId: string
}
const settings = () => extrasOf<HotsiteSettings>('hotsite')

const contains = (text: string) => (url: string | null | undefined) => Boolean(url?.includes(text))
export const containsQuodraOrigin = contains(Constants.ORIGIN_QUODRA)
export const containsTirvuOrigin = contains(Constants.ORIGIN_TIRVU)
/**
 * Also true for "origem=vesmerhotsite", which contains this text.
 */
export const containsVesmerOrigin = contains(Constants.ORIGIN_VESMER)
export const containsVesmerHotsiteOrigin = contains(Constants.ORIGIN_VESMER_HOTSITE)

/** The site paths with a search source of their own, each as "<path prefix>|<source>". */
export const getVesmerTypes = () => readList(settings().vesmerPathSources)

export function getVesmerType(url: string | null | undefined) {
  const sources = getVesmerTypes().map((entry) => entry.split('|'))
  // With "/lojas|seller", a link containing "/lojas/" gives "seller". The first matching entry
  // wins, so a narrower prefix must be listed before a wider one.
  return sources.find(([prefix]) => url?.includes(`${prefix}/`))?.[1] ?? null
}

/** The search source of a page, as a query parameter. */
export function setupQuessalSourceParam(url: string | null | undefined, filterId?: string) {
  const pathSource = getVesmerType(url)
  if (pathSource) return `source=${pathSource}`
  if (containsQuodraOrigin(url)) return Constants.SOURCE_QUODRA
  if (containsTirvuOrigin(url)) return Constants.SOURCE_TIRVU
  // Must come before the plain Vesmer check, which would match these links as well.
  if (containsVesmerHotsiteOrigin(url)) return Constants.SOURCE_VESMER_HOTSITE
  if (containsVesmerOrigin(url)) return Constants.SOURCE_VESMER
  const tirvuIds = readList(settings().tirvuSearchFilterIds, ['search', 'seller'])
  return filterId && tirvuIds.includes(filterId) ? Constants.SOURCE_TIRVU : Constants.SOURCE_QUODRA
}

/** The filter for products with the subscription's delivery, as JSON fields. */
export const primeTirvuID = () =>
  JSON.stringify({ id: settings().tirvuPrimeFilterId ?? 'entrega', value: 'prime' }).slice(1, -1)
/**
 * Takes the fields without their braces, as `primeTirvuID` returns them, since it adds its own.
 */
export const primeTirvu = (fields: string) => `&filter={${fields},"fixed":false}`
