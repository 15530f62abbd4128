import { Fragment } from 'react'
import { drawPublished, textsOf, within } from '../../content_engine'
import { Text } from '../../design_kit'
import type { ProductPageBlock } from './onProductPage'

/** Blocks below one another, each over the banner's title where that stands at the foot. */
export function PublicationBanner({ component, page }: ProductPageBlock) {
  const { title, titlePosition } = textsOf(component, 'title', 'titlePosition')
  return component.children?.map((child, index) => (
    <Fragment key={child._id ?? index}>
      {drawPublished(child, within(page, 'product'))}
      {title && titlePosition === 'Footer' && (
        <Text textAlign="center" spacingTop="sm">
          {title}
        </Text>
      )}
    </Fragment>
  ))
}
