import type { ProductConfiguration } from '../config/productConfiguration'
import { getAuthorName, type AttributeGroups } from '../product/attributes'
import {
  fetchPublication,
  type Publication,
  type PublicationRequest,
  type PublishedBlock,
} from '../publications/fetchPublication'
import { slugify } from '../product/slugify'

/** Where a book author's information is published, and where the shelf of the author's other books goes. */
export const BOOK_AUTHOR_INFO_POSITION = 'contenttop1'
export const BOOK_AUTHOR_PLACEMENT = 'book_author_placement'

export const isAuthorBio = ({ feature }: ProductConfiguration) => feature.authorBio

/** The key of an author's information or shelf in the page's state. */
export const formatBookAuthorKey = (baseKey: string, authorName?: string) =>
  authorName ? `${baseKey}.${slugify(authorName).replaceAll('.', '')}` : baseKey

type BookRequest = PublicationRequest & { product: { readonly attributes?: AttributeGroups | null } }
/** Requests what is published about each author of a book. */
export const getBookAuthorPublications = (request: BookRequest) =>
  (getAuthorName(request.product)?.values ?? []).map((authorName) =>
    fetchPublication({ ...request, position: BOOK_AUTHOR_INFO_POSITION, authorName }),
  )

/** Turns publications about authors into plain blocks whose position names the author. */
export const normalizeBookAuthorPublications = (
  publications: readonly Publication[],
): (Publication | (PublishedBlock & { readonly position: string }))[] =>
  publications.map((publication) => {
    const { position, component } = publication
    return position === BOOK_AUTHOR_INFO_POSITION
      ? { ...component, position: formatBookAuthorKey(position, component?.bannerTitle) }
      : publication
  })
