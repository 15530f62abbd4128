/*
 * Holds the table of delivery options and the rule for choosing the usual one. Each row of `ways`
 * answers three questions about a trip: whether the option is offered, what it costs in cents, and
 * when it arrives. The day counts pass through `within` to `arrival`, while EXPRESS counts hours
 * instead. Both the order and the ids of the rows matter, because `usualOf` looks for PRIME in an
 * id and otherwise takes the first option it is given.
 */
import { arrival, arrivalInHours, type DeliveryTime } from './arrival'
import type { Trip } from './trip'

/** A delivery option: which trips it is offered for, its price in cents, and its delivery time. */
type Way = {
  id: string
  makes: (trip: Trip) => boolean
  cents: (trip: Trip) => number
  arrives: (trip: Trip) => DeliveryTime
}

const always = () => true
const free = () => 0
/**
 * Turns a rule for counting days into an `arrives` function, so a row states only its days and the
 * trip's clock and launch are passed along in one place.
 */
const within =
  (days: (trip: Trip) => number): Way['arrives'] =>
  (trip) =>
    arrival(trip.now, days(trip), trip.launch)

const isOnShelves = ({ isNearStores, isHeavy, isImported, launch }: Trip) =>
  isNearStores && !isHeavy && !isImported && !launch
const extraDaysForCrossing = 4
/** Brings products from a store nearby. */
export const courier = { cents: 1990, hours: 2 }

/** The usual option is the first one, and for subscribers the first that is free for them. */
export const usualOf = <Option extends { id: string }>(options: Option[], isSubscriber: boolean) =>
  (isSubscriber && options.find(({ id }) => id.includes('PRIME'))) || options[0]

export const ways: Way[] = [
  {
    id: 'CONVENTIONAL',
    makes: always,
    cents: ({ usualCents }) => usualCents,
    arrives: within(({ days, isCrossing }) => days + (isCrossing ? extraDaysForCrossing : 0)),
  },
  {
    id: 'FAST',
    makes: ({ distance, isHeavy, isImported }) => distance < 3 && !isHeavy && !isImported,
    // Rounded because the factor can leave a fraction of a cent: 1999 gives 3598.2, charged as
    // 3598.
    cents: ({ cents }) => Math.round(cents * 1.8),
    arrives: within(({ days }) => Math.ceil(days / 2)),
  },
  {
    id: 'SCHEDULED',
    // FAST refuses heavy products and this option demands them, so a trip is never offered both.
    makes: ({ distance, isHeavy }) => distance < 2 && isHeavy,
    cents: ({ cents }) => cents + 2000,
    arrives: within(({ days }) => days + 1),
  },
  {
    id: 'CONVENTIONALPRIME',
    makes: ({ isForSubscriber }) => isForSubscriber,
    cents: free,
    arrives: within(({ days }) => days),
  },
  {
    id: 'FASTPRIME',
    makes: ({ isForSubscriber, distance, isHeavy, isImported }) =>
      isForSubscriber && distance < 2 && !isHeavy && !isImported,
    cents: free,
    arrives: within(() => 1),
  },
  { id: 'KELM', makes: isOnShelves, cents: free, arrives: within(() => 2) },
  {
    id: 'EXPRESS',
    // Narrower than KELM, which asks for `isOnShelves` alone, so a trip with EXPRESS also has
    // KELM.
    makes: (trip) => isOnShelves(trip) && trip.distance === 0,
    cents: () => courier.cents,
    // No launch is passed on here, since `isOnShelves` has already ruled out trips that have one.
    arrives: ({ now }) => arrivalInHours(now, courier.hours),
  },
  {
    id: 'AUTOSTORE',
    makes: ({ isForTyres, isNearStores }) => isForTyres && isNearStores,
    cents: free,
    arrives: within(() => 3),
  },
]
