/*
 * Builds a product's description in three layers: plain paragraphs, then markup with a list of
 * attributes after the first paragraph, then a whole HTML document. Each layer calls the one
 * before it. Escaping happens in the markup, so `paragraphsOf` returns raw text.
 */
import { authors, bookOf } from '../catalogue/books'
import type { Product } from '../catalogue/products'
import { attributesOf } from '../product_page/sheet/attributes'
import { nameWithoutColour } from '../product_page/skuRecord'
import { wordsOf } from './words'

/** The paragraphs of a product's description. */
export function paragraphsOf(product: Product) {
  const book = bookOf(product.line)
  // An author without an entry in `authors` adds no paragraph.
  if (book) return [book.about, ...book.authors.flatMap((name) => authors[name] ?? [])]
  const { opening, ending } = wordsOf(product.department.id)
  return [opening.replace('{{name}}', nameWithoutColour(product)), ending]
}

/**
 * Ampersands go first; otherwise the one in a new `&lt;` would be escaped again and readers would
 * see the code instead of the sign.
 */
const escaped = (text: string) => text.replaceAll('&', '&amp;').replaceAll('<', '&lt;')

/** The description as sellers write it. */
export function descriptionMarkup(product: Product) {
  const [first, ...rest] = paragraphsOf(product).map((text) => `<p>${escaped(text)}</p>`)
  // Takes at most eight properties of the first group; without groups the list stays empty.
  const details = attributesOf(product)[0]?.properties.slice(0, 8) ?? []
  const items = details.map(({ name, value }) => `<li><b>${escaped(name)}:</b> ${escaped(value)}</li>`)
  return `${first}<ul>${items.join('')}</ul>${rest.join('')}`
}

/** The description as a page of its own, for a frame in the product's page. */
export const descriptionPage = (product: Product) =>
  `<!doctype html><html lang="pt-BR"><meta charset="utf-8"><meta name="viewport" content="width=device-width">
<title>${escaped(product.name)}</title>
<style>body{margin:0;padding:16px;font:15px/1.5 Roboto,Helvetica,Arial,sans-serif;color:#333}ul{padding-left:20px}li{margin:4px 0}</style>
${descriptionMarkup(product)}</html>`
