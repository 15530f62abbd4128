/*
 * Wraps the card deck with two kinds of help: an explanation of a way of deciding and, for books,
 * a synopsis. A decision goes from the deck to `onDecide`, and only a kept one can open an
 * explanation. Finishing that marks the way as known here and tells the parent through
 * `onExplained`.
 */
import { useState } from 'react'
import { Pressable, type ViewStyle } from 'react-native'
import type { ExploreProduct } from '../store/records'
import { BookSummaryModal } from './BookSummaryModal'
import { CardDeck, type DealtCards, type Decision } from './CardDeck'
import { isAboutBooks } from './guidanceTexts'
import { LikeOnboardingModal } from './LikeOnboardingModal'
import type { Way } from './TinderCard'

/** The game's cards, with an explanation after the first like and the first dislike, and the synopses of books. */
export function GuidedTinderSwiper(props: GuidedTinderSwiperProps) {
  const { sitePage = '', explained, onDecide, onExplained, onShowBookSummary, ...cards } = props
  const [isDragged, setDragged] = useState(false)
  // Copied from the props on the first draw only, so later changes of `explained` have no effect
  // while this stays mounted.
  const [known, setKnown] = useState(explained)
  const [explains, setExplains] = useState<Way>()
  // Closing only sets `isOpen` to false. The product stays, so the modal still has its text while
  // it hides.
  const [summary, setSummary] = useState<{ product: ExploreProduct; isOpen: boolean }>()
  const isBooks = isAboutBooks(sitePage)

  async function decide(decision: Decision) {
    // Waits for the parent's answer, so several decisions may be open at once. An explanation
    // already on show is then kept, and the other way is explained after a later decision.
    const counts = await onDecide(decision)
    // A like that could not be kept is not called one.
    if (counts && !known.includes(decision.way)) setExplains((shown) => shown ?? decision.way)
  }
  function finishExplaining(way: Way) {
    setKnown([...known, way])
    setExplains(undefined)
    onExplained(way)
  }
  function showSummary() {
    // The card at the deck's offset is the one on top. Past the last card there is no product, and
    // nothing opens.
    const product = cards.data[cards.offset]
    if (!product?.description) return
    setSummary({ product, isOpen: true })
    onShowBookSummary?.(product)
  }
  return (
    <>
      <CardDeck
        {...cards}
        likePicture={isBooks ? globalThis.assets.livroLike : undefined}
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
type GuidedTinderSwiperProps = DealtCards & {
  /** The page that selects the feed's content. */
  sitePage?: string
  /** What the customer has been told already. */
  explained: Way[]
  onExplained: (way: Way) => void
  /** Answers whether the decision was kept. */
  onDecide: (decision: Decision) => Promise<boolean>
  /**
   * Called only when a synopsis really opens, so not for a product without a description.
   */
  onShowBookSummary?: (product: ExploreProduct) => void
}

const corner: ViewStyle = { position: 'absolute', top: 30, right: 30, width: 50, height: 50 }
