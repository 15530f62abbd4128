import type { TinderData } from '../swipe_game/TinderStorage'

/** A day as the game counts it, by the clock of Greenwich. */
export const dayOf = (moment: number) => new Date(moment).toISOString().slice(0, 10)

type Game = Pick<
  TinderData,
  | 'skipOnboarding'
  | 'isSorted'
  | 'isStarted'
  | 'date'
  | 'isTinderCompleted'
  | 'likedProductsIndexes'
  | 'numberSorted'
>

/** What comes next for a customer who left the game like this. */
export function stepOf(game: Game, today: string) {
  const { date, isSorted, isStarted, isTinderCompleted, likedProductsIndexes } = game
  if (!game.skipOnboarding) return 'explanation'
  if (!isSorted || (date && date !== today)) return 'cards'
  if (!isStarted) return 'congratulations'
  if (date && !isTinderCompleted) return 'deck'
  return date && likedProductsIndexes.length ? 'liked' : 'nothingLiked'
}
