/** Where the viewer of a row of stories is. */
export type Playback = {
  isOpen: boolean
  story: number
  picture: number
  /** How long its picture has shown, in tenths of a second. */
  ticks: number
  isPaused: boolean
}

export const tick = 100
const ticksOfPicture = 60

export const showing = (story: number, picture = 0): Playback => ({
  isOpen: true,
  story,
  picture,
  ticks: 0,
  isPaused: false,
})
const over = (at: Playback): Playback => ({ ...at, isOpen: false })
export const closed = over(showing(0))

type Move = (at: Playback, pictures: readonly number[]) => Playback
const nextStory: Move = (at, pictures) => (at.story + 1 < pictures.length ? showing(at.story + 1) : over(at))
const next: Move = (at, pictures) =>
  at.picture + 1 < (pictures[at.story] ?? 0) ? showing(at.story, at.picture + 1) : nextStory(at, pictures)
/** The last picture of the story before. */
const previousStory: Move = (at, pictures) =>
  at.story > 0 ? showing(at.story - 1, (pictures[at.story - 1] ?? 1) - 1) : over(at)

const moves = {
  next,
  nextStory,
  previousStory,
  /** The very first picture plays again. */
  previous(at, pictures) {
    if (at.picture > 0) return showing(at.story, at.picture - 1)
    return at.story > 0 ? previousStory(at, pictures) : showing(0)
  },
  tick(at, pictures) {
    if (at.isPaused) return at
    return at.ticks + 1 < ticksOfPicture ? { ...at, ticks: at.ticks + 1 } : next(at, pictures)
  },
  pause: (at) => ({ ...at, isPaused: true, ticks: Math.max(0, at.ticks - 1) }),
  resume: (at) => ({ ...at, isPaused: false }),
  close: over,
} satisfies Record<string, Move>
export type MoveName = keyof typeof moves

/** Applies a move; `pictures` says how many each story has. A viewer that was closed ignores moves. */
export const move = (at: Playback, name: MoveName, pictures: readonly number[]) =>
  at.isOpen ? moves[name](at, pictures) : at

/** How far the bar of the picture is filled: for its last half second it is full. */
export const shareOf = ({ ticks }: Playback) => Math.min(1, ticks * 0.0185)
