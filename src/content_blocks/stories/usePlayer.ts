/*
 * Keeps the state of the stories viewer and returns the handlers that drive it. The state changes
 * by the pure moves of `playback`, made either by a clock or by the customer's touches, and
 * touches are also told to the shell. The clock stands still while the viewer is closed, paused or
 * waiting for a picture, so a slide with an address runs only after `onLoaded` was called for it.
 */
import { useEffect, useEffectEvent, useRef, useState } from 'react'
import { Image } from 'react-native'
import { closed, move, showing, tick, type MoveName } from './playback'
import type { Story } from './readStories'
import { storyEvents, type StoryAction } from './storyEvents'

export type Player = ReturnType<typeof usePlayer>

/** Plays stories one after the other. The time of a picture runs while it can be seen. */
export function usePlayer(stories: Story[]) {
  const [playback, setPlayback] = useState(closed)
  const { isOpen, isPaused, story: index, picture } = playback
  const pictures = stories.map(({ slides }) => slides.length)
  const story = stories[index]
  const slide = story?.slides[picture]

  const place = `${index} ${picture}`
  const [loaded, setLoaded] = useState('')
  // Comparing places makes a new picture count as loading from its first render, with no flag to
  // reset. A slide without an address has nothing to wait for.
  const isLoading = Boolean(slide?.address) && loaded !== place
  const turn = useEffectEvent(() => setPlayback((at) => move(at, 'tick', pictures)))
  const isPlaying = isOpen && !isPaused && !isLoading
  useEffect(() => {
    if (!isPlaying) return
    // The interval lives on from picture to picture while `isPlaying` stays true; `turn` still
    // sees the latest `pictures`.
    const clock = setInterval(() => turn(), tick)
    return () => clearInterval(clock)
  }, [isPlaying])

  const following = move(playback, 'next', pictures)
  // After the very last picture the next move closes the viewer, and nothing is fetched.
  const ahead = following.isOpen ? stories[following.story]?.slides[following.picture]?.address : undefined
  useEffect(() => {
    if (ahead) Image.prefetch(ahead).catch(() => undefined)
  }, [ahead])

  /** Tells the shell of each move: as `action`, or as `ending` where it closed the stories. */
  function act(name: MoveName, action: StoryAction, ending = action) {
    const next = move(playback, name, pictures)
    // Tells the picture the customer was on, not the one the move leads to. `next` on the last
    // picture closes the stories but is still told as Forward, as it passes no `ending`.
    if (story && isOpen) storyEvents.acted(next.isOpen ? action : ending, story, picture)
    setPlayback(next)
  }
  const release = useRef<ReturnType<typeof setTimeout>>(undefined)
  useEffect(() => () => clearTimeout(release.current), [])

  return {
    playback,
    story,
    slide,
    isLoading,
    onLoaded: () => setLoaded(place),
    open: (at: number) => {
      const opened = stories[at]
      if (!opened) return
      storyEvents.cardPressed(opened, at)
      setPlayback(showing(at))
      storyEvents.opened(opened, at)
    },
    close: () => act('close', 'Close'),
    next: () => act('next', 'Forward'),
    previous: () => act('previous', 'Backward'),
    nextStory: () => act('nextStory', 'Forward', 'Close'),
    previousStory: () => act('previousStory', 'Backward', 'Close'),
    pause: () => {
      // A new touch within 800 ms of the last release cancels the waiting resume, or the picture
      // would run on under the finger.
      clearTimeout(release.current)
      act('pause', 'Pressed')
    },
    /** It goes on a moment after the finger has left. */
    letGo: () => {
      if (!isPaused) return
      // Works on the state at the time the timer fires, because the viewer may have moved on or
      // been closed by then; a closed one stays closed.
      release.current = setTimeout(() => setPlayback((at) => move(at, 'resume', pictures)), 800)
    },
  }
}
