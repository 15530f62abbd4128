/*
 * Turns untyped answers into markets, types and delivery dates. An answer that isn't a list gives
 * undefined, which stays distinct from an empty list, and entries that lack what they need are
 * dropped one by one.
 */
import { readNumber, readRecord, readRecords, readText, type Given } from '../../core/answers'
import type { DeliveryDate, Market, MarketType } from './marketRecords'

/** The markets of an answer; nothing of one that holds no list. */
export const readMarkets = (value: unknown) =>
  Array.isArray(value) ? readRecords(value, readMarket) : undefined

/** The kinds of market that have a name. */
export const readTypes = (value: unknown) => (Array.isArray(value) ? readRecords(value, readType) : undefined)

function readMarket(market: Given): Market | undefined {
  const id = readText(market.id)
  const slug = readText(market.slug)
  if (!id || !slug) return undefined
  // Only the id of each way is kept, and a way whose id isn't a number is left out.
  const ways = readRecords(market.deliveryTypes, ({ id: way }) => {
    const number = readNumber(way)
    return number === undefined ? undefined : { id: number }
  })
  const { deliveryDates } = market
  // Entries of a list have their positions as keys, so [a, b] and { 0: a, 1: b } both give "0" and
  // "1", the values of currentDelivery.
  const dates = Object.entries(Array.isArray(deliveryDates) ? deliveryDates : readRecord(deliveryDates))
  // The spread comes first so that the values read below replace the raw ones; other fields pass
  // through as they came.
  return {
    ...market,
    id,
    slug,
    typeId: readNumber(market.typeId),
    deliveryTypes: ways,
    isKelm: Boolean(market.isKelm),
    redirectDeepLink: readText(market.redirectDeepLink),
    storeBrandName: readText(market.storeBrandName),
    minOrderValue: readNumber(market.minOrderValue),
    distance: readNumber(market.distance),
    imageLogoThumbnail: readText(market.imageLogoThumbnail),
    image_logo_thumbnail: readText(market.image_logo_thumbnail),
    deliveryDates: Object.fromEntries(dates.map(([way, date]) => [way, readDeliveryDate(date)])),
  }
}

export const readDeliveryDate = (value: unknown): DeliveryDate => {
  const date = readRecord(value)
  return { ...date, deliveryString: readText(date.deliveryString) }
}

function readType({ id, label, description }: Given): MarketType | undefined {
  const [number, name] = [readNumber(id), readText(label)]
  // Compares with undefined because 0 is a valid id that a plain truth test would drop.
  return number === undefined || !name
    ? undefined
    : { id: number, label: name, description: readText(description) }
}
