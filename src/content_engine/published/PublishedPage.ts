import type { Publication } from '../../core/api'
import type { BlockProps, PageSettings, PublishedItem } from '../BlockProps'
import { openPublished } from '../openPublished'

/**
 * Where a published block may stand. A section is a part of a page, a navigation a grid whose cells touch,
 * an inner tab one within another, and a strip the row of a carousel.
 */
export type Place =
  'home' | 'page' | 'section' | 'grid' | 'navigation' | 'tab' | 'innerTab' | 'strip' | 'product'

/** What whoever draws published blocks hands to each of them. */
export type PublishedPage = PageSettings & {
  place: Place
  screenName: string
  /** The slot that the block, or what surrounds it, was published in, with the block's component. */
  publication: Publication
  /** Opens what was pressed. */
  press: (item: PublishedItem) => void
}

/** The page as it is for what stands within one of its blocks: in the same slot, without the block's name and room. */
export const within = (page: PublishedPage, place: Place): PublishedPage => ({
  ...page,
  place,
  publication: { position: page.publication.position },
  margins: undefined,
  width: undefined,
})

/** The page for a block that takes its component as it was published, with the usual inputs. */
export const blockProps = ({
  place: _place,
  publication,
  press,
  ...settings
}: PublishedPage): BlockProps => ({
  ...settings,
  publicationData: publication,
  componentData: publication.component,
  onPress: press,
})

/** The page that a block with these inputs stands on, for a block that holds others. */
export function pageOf({
  componentData: _own,
  publicationData,
  onPress,
  ...settings
}: BlockProps): PublishedPage {
  return {
    screenName: 'home',
    ...settings,
    place: 'page',
    publication: publicationData ?? {},
    press: onPress ?? ((item) => openPublished(publicationData ?? item, item, settings.configs)),
  }
}
