import { logTinderEvent } from '../../core/tracking'
import type { ExploreProduct } from '../store/records'
import { CardDeck, type DealtCards, type Decision } from './CardDeck'

const actions = { share: 'share', dislike: 'remove', like: 'like', addCart: 'addCart' } as const

/** The game's cards within another page. Each press and each decision is logged. */
export function TinderSwiper({ onDecide, ...cards }: TinderSwiperProps) {
  const log = (action: keyof typeof actions, product?: ExploreProduct) =>
    logTinderEvent(actions[action], product && { prodId: product.prodId, name: product.name })
  return (
    <CardDeck
      {...cards}
      onPressButton={log}
      onDecide={(decision) => {
        log(decision.way, decision.item)
        onDecide(decision)
      }}
    />
  )
}
type TinderSwiperProps = DealtCards & { onDecide: (decision: Decision) => void }
