/*
 * Resolves paths of the site with two lookups, one by product id and one by page path. Each
 * answers 404 with a message when nothing matches.
 */
import { categoriesOf } from './catalogue/categories'
import { findProduct } from './catalogue/products'
import { pageAt } from './pages'
import { backEnd } from './world'

/** Tells which page is at a path of the shop's site. */
export const slugs = backEnd()
  .get('/slug/url/produto/:id', (context) => {
    const product = findProduct(context.req.param('id'))
    if (!product) return context.json({ error: 'Produto não encontrado' }, 404)
    return context.json({ id: product.id, type: 'product', breadcrumb: categoriesOf(product).reverse() })
  })
  .get('/slug/:brand/url/:path{.+}', (context) => {
    // The pattern lets the path contain slashes. The query string isn't part of the parameter, so
    // it is joined on again.
    const page = pageAt(context.req.param('path') + new URL(context.req.url).search)
    return page ? context.json(page) : context.json({ error: 'Página não encontrada' }, 404)
  })
