import type { TinderData } from '../swipe_game/TinderStorage'

/** The day in UTC, by which the game counts. */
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

/** The step at which the game continues. */
export function stepOf(game: Game, today: string) {
  const { date, isSorted, isStarted, isTinderCompleted, likedProductsIndexes } = game
  if (!game.skipOnboarding) return 'explanation'
  if (!isSorted || (date && date !== today)) return 'cards'
  if (!isStarted) return 'congratulations'
  if (date && !isTinderCompleted) return 'deck'
  return date && likedProductsIndexes.length ? 'liked' : 'nothingLiked'
}
