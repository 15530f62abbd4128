/*
 * Builds the JSON that surrounds a product on its page: texts and a bundle first, shelves in a
 * second answer, and a single recommended product on request. Bundles and shelves name products by
 * id, and the full records lie beside them in a map, so each id named must also get a record. The
 * shelves table gives each placement its rule, and shelfOf cuts the rule's result to size and adds
 * tracking. Only the first answer records a view.
 */
import { categoriesOf } from '../catalogue/categories'
import { findProduct, products, productsOf, type Product } from '../catalogue/products'
import { viewProduct } from '../history'
import { walletHelp } from '../publications/walletHelp'
import { backEnd, type World } from '../world'
import { publishedTexts } from './publishedTexts'
import { recommendedProduct } from './recommendedProduct'

type Place = { world: World; origin: string }
type Shelf = { type: string; title: string; from: (product: Product) => Product[]; sponsored?: boolean }

const isSameKind = (product: Product) => (other: Product) =>
  other.kind === product.kind && other.id !== product.id

/** The shelves below a product, by their placement. */
const shelves: Record<string, Shelf> = {
  'item_page.app1': {
    type: 'SimilarProducts',
    title: 'Quem viu, viu também',
    from: (product) => products.filter(isSameKind(product)),
  },
  'product.1': {
    type: 'qarvAds',
    title: 'Patrocinados',
    from: ({ department }) => productsOf(department.id).filter(({ centsBefore }) => centsBefore),
    sponsored: true,
  },
  'item_page.app2': {
    type: 'PurchaseCompleter',
    title: 'Compre junto',
    // Asking for another kind also leaves out the product itself.
    from: ({ department, kind }) => productsOf(department.id).filter((other) => other.kind !== kind),
  },
  'item_page.app3': {
    type: 'TopSellers',
    title: 'Mais vendidos da loja',
    // toSorted returns a copy. Sorting in place would reorder the list that the whole program
    // shares.
    from: () => products.toSorted((one, other) => other.sales - one.sales),
  },
}
const shelfSize = 9

/** A shelf's products. Sponsored ones start at another place for each page. */
function shelfOf(
  product: Product,
  name: string,
  { type, title, from, sponsored }: Shelf,
  { world, origin }: Place,
) {
  const all = from(product)
  // With 30 products, id 1291000 starts at 1291000 % 21 = 4. A list longer than nine therefore
  // still fills the shelf. Math.max covers shorter lists: a remainder by 0 is NaN, and slice would
  // then return nothing.
  const start = sponsored ? Number(product.id) % Math.max(1, all.length - shelfSize) : 0
  const chosen = all.slice(start, start + shelfSize)
  const items = chosen.map(({ id }) => ({
    id,
    trackingUrl: `${origin}${world.path}/recommendations/click/${id}`,
    queryString: sponsored ? `chave=ads_${id}` : `DCSext.recom=RR_${name}-${type}&chave=rr_${id}`,
  }))
  // The shelf holds only ids and links, so the chosen products go back too, for their records.
  return { chosen, shelf: { type, title, products: items } }
}

/**
 * A product that stands on several shelves gets one record, because the id is the key.
 */
const recordsOf = (list: Product[], origin: string) =>
  Object.fromEntries(list.map((product) => [product.id, recommendedProduct(product, origin)]))

/** Editors' texts and recommended products for a product's page. The texts load at once, the shelves later. */
export const productComposition = backEnd()
  .get('/url/produto/:id', (context) => {
    const { origin, world } = context.var
    const product = findProduct(context.req.param('id'))
    if (!product) return context.json({ error: 'Página não encontrada' }, 404)
    // Comes after the 404 check, so ids without a product never enter the history.
    viewProduct(world, context.req.query('userId'), product.id)
    // In a department with a single kind this is undefined. The bundle component then drops out of
    // the JSON and the map of products stays empty.
    const bundle = productsOf(product.department.id).find((other) => other.kind !== product.kind)
    return context.json({
      routeId: `produto-${product.id}`,
      immutableId: `url-${product.id}`,
      routing: { breadcrumb: categoriesOf(product) },
      components: {
        ...publishedTexts,
        'modal-ivu': { ...walletHelp?.component, type: 'zemba-image' },
        'item_page.combo_vip': bundle && { type: 'BuyTogetherVip', products: [{ id: bundle.id }] },
      },
      products: recordsOf(bundle ? [bundle] : [], origin),
    })
  })
  .get('/defer/produto/:id', (context) => {
    const product = findProduct(context.req.param('id'))
    if (!product) return context.json({ error: 'Página não encontrada' }, 404)
    const found = Object.entries(shelves).map(([name, shelf]) => ({
      name,
      ...shelfOf(product, name, shelf, context.var),
    }))
    return context.json({
      routeId: `produto-${product.id}`,
      immutableId: `defer-${product.id}`,
      components: Object.fromEntries(found.map(({ name, shelf }) => [name, shelf])),
      products: recordsOf(
        found.flatMap(({ chosen }) => chosen),
        context.var.origin,
      ),
    })
  })
  .get('/product/:id', (context) => {
    const product = findProduct(context.req.param('id'))
    return product
      ? context.json(recommendedProduct(product, context.var.origin))
      : context.json({ error: 'Produto não encontrado' }, 404)
  })
