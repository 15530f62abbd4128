import { orElse } from '../../core/failures'
import { useLoad } from '../../core/loading'
import { useExplore } from '../store/exploreStore'
import type { Way } from './TinderCard'
import { TinderStorage } from './TinderStorage'

const flags = { like: 'skipLikeOnboarding', dislike: 'skipDislikeOnboarding' } as const
const ways = ['like', 'dislike'] as const

/** What the customer has been told about the game; none until that is known. */
export function useGuidance() {
  const session = useExplore((state) => state.session)
  const { state } = useLoad(`${session.customerId}:${session.sitePage}`, () =>
    TinderStorage.getTinderData(session),
  )
  return {
    explained: state.status === 'ready' ? ways.filter((way) => state.data[flags[way]]) : undefined,
    remember: (way: Way) =>
      void orElse('setTinderData error', undefined, () =>
        TinderStorage.setTinderData(session, { [flags[way]]: true }),
      ),
  }
}
