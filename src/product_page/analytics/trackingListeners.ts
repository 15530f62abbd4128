/*
 * Subscribes to the page's emitter and turns its events into calls on the native bridge. Page
 * loads are reported as states, SKU choices are dispatched under their own name, and the other
 * events become tracked actions. Freight events first pass a check that they concern the main
 * offer, and their quote is reduced to a few fields. The events in a table at the end need no such
 * work and go through one loop with their payload as it is.
 */
import { nativeDispatch, nativeTrackAction, nativeTrackState } from '../shell/nativeBridge'
import type { FreightQuote } from '../store/entities/freightRecord'
import { emitter, type PageEvents } from './emitter'
import { freightCalculate } from './freightCalculate'
import { getGACustomFreight } from './freightDimensions'
import { createPageLoadState } from './pageLoadState'

/**
 * Lives in the module, not in a component, so a page that is mounted again finds it still set and
 * adds no second set of listeners.
 */
let isTracking = false
/** Forwards the page's events to the shell's analytics. Later calls do nothing: one listener serves all pages. */
export function trackingListeners() {
  if (isTracking) return
  isTracking = true

  emitter.on('page:load', ({ detail }) => nativeTrackState('page:load', createPageLoadState(detail)))
  emitter.on('sku:select', ({ detail }) => nativeDispatch('sku:select', detail))
  // The two fields are joined into one text: experiment "PDP_1" with variant "B" is sent as
  // "PDP_1:B".
  emitter.on('experiment:exposure', ({ detail: { experimentId, variant } }) =>
    nativeTrackAction('experiment:exposure', { ab_test: `${experimentId}:${variant}` }),
  )
  emitter.on('freight:calculate', ({ detail }) => {
    if (!isOfMainOffer(detail)) return
    const { id, SFS: sfs, cep, origin } = detail.freight
    freightCalculate(detail)
    nativeTrackAction('freight:calculate', { id, sfs, cep, origin, ...optionsOf(detail.freight) })
  })
  emitter.on('freight:error', ({ detail }) => {
    const { cep, message, origin } = detail.freight
    if (isOfMainOffer(detail))
      nativeTrackAction('freight:error', { cep, message, origin, ...optionsOf(detail.freight) })
  })
  for (const [event, name] of passedOn) emitter.on(event, (report) => nativeTrackAction(name, report))
}

/** Events that the shell gets unchanged, each with the shell's name for it. */
const passedOn: readonly (readonly [keyof PageEvents, string])[] = [
  ['bookauthor:show', 'bookauthor:show'],
  ['pickupStore:search', 'pickupStore:search'],
  ['pickupStore:select', 'pickupStore:select'],
  ['pickupStore:error', 'pickupStore:error'],
  ['hasPickUpStore', 'hasShipFromStore'],
]

/**
 * Two absent offers also count as equal, because undefined === undefined, so a freight event
 * without offers is still tracked.
 */
const isOfMainOffer = ({ offer, mainOffer }: PageEvents['freight:calculate']) => offer?.id === mainOffer?.id

/**
 * The default flag is compared as a number, so 1, "1" and true each mark the default option.
 * Without a default, type is undefined.
 */
const optionsOf = (quote: FreightQuote) => ({
  type: quote.options?.find((option) => Number(option.default) === 1)?.id,
  GACustom: getGACustomFreight(quote),
})
