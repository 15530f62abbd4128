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

/** What the customer has been told about the game; none until that is known. */
export function useGuidance() {
  const session = useExplore((state) => state.session)
  const { state } = useLoad(`${session.customerId}:${session.sitePage}`, () =>
    TinderStorage.getTinderData(session),
  )
  return {
    explained: state.status === 'ready' ? lessons.filter((lesson) => state.data[flags[lesson]]) : undefined,
    remember: (lesson: Lesson) =>
      void orElse('setTinderData error', undefined, () =>
        TinderStorage.setTinderData(session, { [flags[lesson]]: true }),
      ),
  }
}
