export type CarrierItem = {
  name?: string
  /** The tracking code is between two "*". */
  description?: string
  label?: string
  /** An action that only the site offers. */
  mainAction?: { name?: string; resource?: { href?: string } }
}
type TrackingStep = { date?: string; description?: string; name?: string }
export type TimelineEvent = { id?: string; status?: string; description?: string; steps?: TrackingStep[] }
type Pictures = { href?: string }[]

/** The state of a delivery, as its carrier reports it. */
export type TrackingRecord = {
  description?: string
  images?: Pictures
  item?: CarrierItem
  timeline?: { events?: TimelineEvent[] }
}

export type TrackingEntry =
  | { id: 'TRACKING_DETAIL'; description?: string; images: Pictures }
  | { id: 'TRACKING_ITEM'; item: CarrierItem }
  | { id: 'TRACKING_TIMELINE'; timeline: { events?: TimelineEvent[] } }
