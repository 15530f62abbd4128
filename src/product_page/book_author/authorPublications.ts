import type { ProductConfiguration } from '../config/productConfiguration'
import { getAuthorName, type AttributeGroups } from '../product/attributes'
import {
  fetchPublication,
  type Publication,
  type PublicationRequest,
  type PublishedBlock,
} from '../publications/fetchPublication'
import { slugify } from '../product/slugify'

/** Where a book author's information is published, and the shelf of the author's other books. */
export const BOOK_AUTHOR_INFO_POSITION = 'contenttop1'
export const BOOK_AUTHOR_PLACEMENT = 'book_author_placement'

export const isAuthorBio = ({ feature }: ProductConfiguration) => feature.authorBio

/** The key under which the page keeps what belongs to one author. */
export const formatBookAuthorKey = (baseKey: string, authorName?: string) =>
  authorName ? `${baseKey}.${slugify(authorName).replaceAll('.', '')}` : baseKey

type BookRequest = PublicationRequest & { product: { readonly attributes?: AttributeGroups | null } }
/** A pending publication about each author of a book. */
export const getBookAuthorPublications = (request: BookRequest) =>
  (getAuthorName(request.product)?.values ?? []).map((authorName) =>
    fetchPublication({ ...request, position: BOOK_AUTHOR_INFO_POSITION, authorName }),
  )

/** The publications with those about authors as plain blocks under the author's key. */
export const normalizeBookAuthorPublications = (
  publications: readonly Publication[],
): (Publication | (PublishedBlock & { readonly position: string }))[] =>
  publications.map((publication) => {
    const { position, component } = publication
    return position === BOOK_AUTHOR_INFO_POSITION
      ? { ...component, position: formatBookAuthorKey(position, component?.bannerTitle) }
      : publication
  })
