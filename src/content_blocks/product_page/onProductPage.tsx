import { Fragment, type ComponentType } from 'react'
import { drawPublished, publishedType, within, type PublishedPage } from '../../content_engine'
import type { ComponentData } from '../../core/api'

/** What a block of a product's page gets: its component as it was published, and the page around it. */
export type ProductPageBlock = { component: ComponentData; page: PublishedPage }

/** The look that a block has on a product's page; named by a function, since other pages never need it. */
export const onProductPage =
  (block: () => ComponentType<ProductPageBlock>) =>
  <Fields,>(_fields: Fields, page: PublishedPage) => {
    const Block = block()
    return <Block component={page.publication.component ?? {}} page={page} />
  }

/** A type that only product pages show. */
export const productPageType = (block: () => ComponentType<ProductPageBlock>) =>
  publishedType({ looks: { product: onProductPage(block) } })

/** What a block holds, one below the other. */
export const PublicationContent = ({ component, page }: ProductPageBlock) =>
  component.children?.map((child, index) => (
    <Fragment key={child._id ?? index}>{drawPublished(child, within(page, 'product'))}</Fragment>
  ))
