/** The look of a card at each position of the stack, top card first, and the animation to it; times in ms. */
type Place = { opacity: number; scale: number; delay: number; duration: number }
type System = 'ios' | 'android'

const places: Record<System, Place[]> = {
  ios: [
    { opacity: 1, scale: 1, delay: 0, duration: 150 },
    { opacity: 1, scale: 0.9, delay: 150, duration: 150 },
    { opacity: 0.7, scale: 0.8, delay: 200, duration: 150 },
    { opacity: 0.4, scale: 0.7, delay: 400, duration: 150 },
    { opacity: 0, scale: 0.6, delay: 0, duration: 0 },
  ],
  android: [
    { opacity: 1, scale: 1, delay: 0, duration: 150 },
    { opacity: 1, scale: 0.9, delay: 300, duration: 150 },
    { opacity: 1, scale: 0.8, delay: 400, duration: 150 },
    { opacity: 1, scale: 0.7, delay: 500, duration: 250 },
    { opacity: 0, scale: 0.6, delay: 0, duration: 0 },
  ],
}
/** How many cards are drawn at once. */
export const stackSize = places.ios.length

/** The look and the animations of a deck. */
export type DeckLook = {
  places: Place[]
  /** The share of the window's width that a card must be dragged to count as decided. */
  decidesAt: number
  gap: number
  /** How long the other cards wait before they move up, in ms. After a drag the decided card is already on its way. */
  pauses: { drag: number; button: number }
}
export const gameLook = (system: string): DeckLook => ({
  places: places[system === 'ios' ? 'ios' : 'android'],
  decidesAt: 0.45,
  gap: 36,
  pauses: { drag: 100, button: system === 'ios' ? 200 : 100 },
})

/** Shifts the cards behind up, so that their upper edges show above the top card. */
export const offsetAt = (order: number, scale: number, height: number) =>
  5 * (stackSize - order) - (height - height * scale) / 2
