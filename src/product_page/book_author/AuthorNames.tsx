/*
 * Lists a book's authors separated by commas and makes links of those about whom there is
 * something to show. The page's published blocks and the shelves are looked up with the same keys
 * under which they were stored. A tap records the name and then opens the dialog.
 */
import { Fragment } from 'react'
import { Text } from '../../design_kit'
import { getAuthorName } from '../product/attributes'
import { isBooks } from '../product/categories'
import { showBookAuthor } from '../store/page/selectedBookAuthor'
import { showModal } from '../store/page/modal'
import { useConfiguration } from '../store/pageHooks'
import { useBreadcrumb, useComposition, usePage, useProduct } from '../store/productHooks'
import { usePageDispatch } from '../store/usePageState'
import { formatBookAuthorKey, BOOK_AUTHOR_INFO_POSITION, BOOK_AUTHOR_PLACEMENT } from './authorPublications'

/** The authors of a book. A name is a link when the page has information about the author or other books. */
export function AuthorNames({ productId }: { productId: string }) {
  const dispatch = usePageDispatch()
  const configuration = useConfiguration()
  const breadcrumb = useBreadcrumb(productId)
  const names = getAuthorName(useProduct(productId))?.values
  const published = usePage(productId)?.tessik
  const shelves = useComposition(productId)?.components
  // Stands below the hooks, which must run in the same order on each render. A product without
  // authors, or one that is not a book, shows nothing.
  if (!names?.length || !isBooks(configuration, breadcrumb)) return null

  // Either source is enough. A shelf that loaded with no products does not count, so the link
  // can't lead to an empty dialog on its account.
  const isKnown = (name: string) =>
    Boolean(published?.[formatBookAuthorKey(BOOK_AUTHOR_INFO_POSITION, name)]) ||
    Boolean(shelves?.[formatBookAuthorKey(BOOK_AUTHOR_PLACEMENT, name)]?.products?.length)
  // The name is stored before the modal is shown, because BookAuthorDialog reads its author from
  // the store.
  function tellOf(name: string) {
    dispatch(showBookAuthor(name))
    dispatch(showModal('modal-book-author-info'))
  }
  return (
    <Text spacingBottom="xxs">
      {names.map((name, place) => (
        <Fragment key={name}>
          {place > 0 && ', '}
          {isKnown(name) ? (
            <Text accessibilityRole="link" color="primary" onPress={() => tellOf(name)}>
              {name}
            </Text>
          ) : (
            name
          )}
        </Fragment>
      ))}
    </Text>
  )
}
