/** How a card lies at each place of the stack, the one on top first, and how it gets there; times in ms. */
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
/** As many cards are drawn. */
export const stackSize = places.ios.length

/** How a deck lies and moves. */
export type DeckLook = {
  places: Place[]
  /** How far a card is dragged until that decides, and how much narrower than the window it is. */
  decidesAt: number
  gap: number
  /** How long the others wait for a decided card to leave, in ms: after a drag it has already gone a way. */
  pauses: { drag: number; button: number }
}
export const gameLook = (system: string): DeckLook => ({
  places: places[system === 'ios' ? 'ios' : 'android'],
  decidesAt: 0.45,
  gap: 36,
  pauses: { drag: 100, button: system === 'ios' ? 200 : 100 },
})

/** The upper edges of the cards behind show above the card in front. */
export const offsetAt = (order: number, scale: number, height: number) =>
  5 * (stackSize - order) - (height - height * scale) / 2
