import { AuthorBanner } from '../../content_blocks'
import { PanResponder, View } from '../../design_kit'
import { RecommendationShelf } from '../shelves/RecommendationShelf'
import { usePage } from '../store/productHooks'
import { usePageState } from '../store/usePageState'
import type { DialogProps } from '../shared/DialogProps'
import { formatBookAuthorKey, BOOK_AUTHOR_INFO_POSITION, BOOK_AUTHOR_PLACEMENT } from './authorPublications'

/** The author whose name was tapped, with a shelf of their books. */
export function BookAuthorDialog({ productId, show, onHide }: DialogProps) {
  const author = usePageState(({ selectedBookAuthor }) => selectedBookAuthor)
  const published = usePage(productId)?.tessik?.[formatBookAuthorKey(BOOK_AUTHOR_INFO_POSITION, author)]
  return (
    <PanResponder aria-label={author} visible={show} onHide={onHide}>
      <AuthorBanner {...(published as object | undefined)} />
      {/* The shelf's card fills the height of its parent, so it gets a box of its own. */}
      <View>
        <RecommendationShelf
          productId={productId}
          placement={formatBookAuthorKey(BOOK_AUTHOR_PLACEMENT, author)}
          variant="default"
        />
      </View>
    </PanResponder>
  )
}
