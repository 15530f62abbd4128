const sinceGregorianCalendar = 12219292800000
let last = 0n
let origin = ''

/** A time-based identifier (RFC 4122, version 1); no two are alike, even within one millisecond. */
export function timeUuid() {
  const now = BigInt(Date.now() + sinceGregorianCalendar) * 10000n
  last = now > last ? now : last + 1n
  origin ||= `${hex(4, 0x8000 + randomBelow(0x4000))}-${hex(6, randomBelow(2 ** 24))}${hex(6, randomBelow(2 ** 24))}`
  const time = hex(15, last)
  return [time.slice(7), time.slice(3, 7), `1${time.slice(0, 3)}`, origin].join('-')
}

const randomBelow = (limit: number) => Math.floor(Math.random() * limit)
const hex = (digits: number, value: number | bigint) => value.toString(16).padStart(digits, '0')
