import { useState } from 'react'
import { orElse } from '../../core/failures'
import { useLoad } from '../../core/loading'
import { useExplore } from '../store/exploreStore'
import type { Lesson } from './GuidedTinderSwiper'
import { TinderStorage } from './TinderStorage'

const flags = {
  swipe: 'skipSwipeOnboarding',
  like: 'skipLikeOnboarding',
  dislike: 'skipDislikeOnboarding',
} as const
const lessons = ['swipe', 'like', 'dislike'] as const

/** Which explanations the customer has seen; missing until they have been read from the device. */
export function useGuidance() {
  const session = useExplore((state) => state.session)
  const { state } = useLoad(session.sitePage, () => TinderStorage.getTinderData(session))
  const [told, setTold] = useState<Lesson[]>([])
  return {
    explained:
      state.status === 'ready'
        ? lessons.filter((lesson) => told.includes(lesson) || state.data[flags[lesson]])
        : undefined,
    remember: (lesson: Lesson) => {
      setTold([...told, lesson])
      void orElse('setTinderData error', undefined, () =>
        TinderStorage.setTinderData(session, { [flags[lesson]]: true }),
      )
    },
  }
}
