import { Fragment, type ComponentType } from 'react'
import { drawPublished, publishedType, within, type PublishedPage } from '../../content_engine'
import type { ComponentData } from '../../core/api'

/** What a block of a product's page gets: its component as it was published, and the page around it. */
export type ProductPageBlock = { component: ComponentData; page: PublishedPage }

/** The look that a block has on a product's page. */
export const onProductPage =
  (Block: ComponentType<ProductPageBlock>) =>
  <Fields,>(_fields: Fields, page: PublishedPage) => (
    <Block component={page.publication.component ?? {}} page={page} />
  )

/** A type that only product pages show. */
export const productPageType = (Block: ComponentType<ProductPageBlock>) =>
  publishedType({ looks: { product: onProductPage(Block) } })

/** What a block holds, one below the other. */
export const PublicationContent = ({ component, page }: ProductPageBlock) =>
  component.children?.map((child, index) => (
    <Fragment key={child._id ?? index}>{drawPublished(child, within(page, 'product'))}</Fragment>
  ))
