/*
 * Serves a product's description by id in two forms: JSON, with the raw paragraphs joined by blank
 * lines, and a complete HTML page. Both look the product up first and answer 404 when there is
 * none.
 */
import { findProduct } from '../catalogue/products'
import { backEnd } from '../world'
import { descriptionPage, paragraphsOf } from './descriptionPage'

/** The products' descriptions, as text or as a page. */
export const descriptions = backEnd()
  .get('/:id/json', (context) => {
    const product = findProduct(context.req.param('id'))
    return product
      ? context.json({ id: product.id, content: paragraphsOf(product).join('\n\n'), safe: true })
      : context.json({ error: 'Descrição não encontrada' }, 404)
  })
  .get('/:id/html', (context) => {
    const product = findProduct(context.req.param('id'))
    return product ? context.html(descriptionPage(product)) : context.notFound()
  })
