import { useState } from 'react'
import { Pressable, type ViewStyle } from 'react-native'
import type { ExploreProduct } from '../store/records'
import { BookSummaryModal } from './BookSummaryModal'
import { CardDeck, type DealtCards, type Decision, type DeckFace } from './CardDeck'
import { isAboutBooks } from './guidanceTexts'
import { LikeOnboardingModal } from './LikeOnboardingModal'
import { SwipeOnboarding } from './SwipeOnboarding'
import type { Way } from './TinderCard'

/** What the game explains once: how to swipe, and what a like and a dislike do. */
export type Lesson = Way | 'swipe'

/** The game's cards, with the explanations for new players and the synopses of books. */
export function GuidedTinderSwiper(props: GuidedTinderSwiperProps) {
  const { sitePage = '', explained, canLoadSwipeOnboarding, onExplained, ...more } = props
  const { onDecide, onShowBookSummary, ...cards } = more
  const [isDragged, setDragged] = useState(false)
  const [known, setKnown] = useState(explained)
  const [explains, setExplains] = useState<Way>()
  const [summary, setSummary] = useState<{ product: ExploreProduct; isOpen: boolean }>()
  const isBooks = isAboutBooks(sitePage)

  async function decide(decision: Decision) {
    const counts = await onDecide(decision)
    // A like that couldn't be saved isn't explained as one.
    if (counts && !known.includes(decision.way)) setExplains((shown) => shown ?? decision.way)
  }
  function finishExplaining(lesson: Lesson) {
    setKnown([...known, lesson])
    setExplains(undefined)
    onExplained(lesson)
  }
  function showSummary() {
    const product = cards.data[cards.offset]
    if (!product?.description) return
    setSummary({ product, isOpen: true })
    onShowBookSummary?.(product)
  }
  return (
    <>
      <CardDeck
        {...cards}
        isBooks={isBooks}
        onDragChange={setDragged}
        onDecide={(decision) => void decide(decision)}
      />
      {isBooks && !isDragged && (
        <Pressable
          accessibilityRole="button"
          accessibilityLabel="Sinopse"
          onPress={showSummary}
          style={corner}
        />
      )}
      {canLoadSwipeOnboarding && !known.includes('swipe') && (
        <SwipeOnboarding onComplete={() => finishExplaining('swipe')} />
      )}
      {explains && (
        <LikeOnboardingModal
          way={explains}
          sitePage={sitePage}
          onComplete={() => finishExplaining(explains)}
        />
      )}
      {summary && (
        <BookSummaryModal
          summary={summary.product.description}
          visible={summary.isOpen}
          onClose={() => setSummary({ ...summary, isOpen: false })}
        />
      )}
    </>
  )
}
type GuidedTinderSwiperProps = DealtCards &
  DeckFace & {
    /** The page that selects the feed's content. */
    sitePage?: string
    /** The explanations that the customer has already seen. */
    explained: Lesson[]
    onExplained: (lesson: Lesson) => void
    /** Whether to start by explaining how to swipe. */
    canLoadSwipeOnboarding?: boolean
    /** Resolves to whether the decision was saved. */
    onDecide: (decision: Decision) => Promise<boolean>
    onShowBookSummary?: (product: ExploreProduct) => void
  }

const corner: ViewStyle = { position: 'absolute', top: 30, right: 30, width: 50, height: 50 }
