/*
 * Routes the partner's site: each page request first passes through welcome, which updates the
 * cookies, and then reaches a page. Two wrappers turn the slug or id in the address into a market
 * or an order, so the handlers behind them can rely on having one. Buying runs from the cart's
 * items to a stored order, on to the bank and back to the confirmation.
 */
import { deleteCookie } from 'hono/cookie'
import { money } from '../catalogue/money'
import { backEnd, type BackEndContext } from '../world'
import { groceryApi } from './api'
import { groceryMarkets, type GroceryMarket } from './markets'
import { marketListPage, marketPage } from './pages/marketPages'
import { cartPage, ordersPage, repeatPage, thanksPage } from './pages/orderPages'
import { helpPage, notePage, planPage } from './pages/otherPages'
import { addTo, cartAt, ordersOf, siteOf, totalOf, welcome, type GroceryOrder } from './visit'

/**
 * Both forms are needed, as adding to the cart waits for the request's body.
 */
type Shown = Response | Promise<Response>

const atMarket =
  (show: (context: BackEndContext, market: GroceryMarket) => Shown) => (context: BackEndContext) => {
    const market = groceryMarkets.find(({ slug }) => slug === context.req.param('slug'))
    return market ? show(context, market) : missing(context)
  }
/**
 * Searches just the current customer's orders, so an id from someone else's list ends at the
 * missing page.
 */
const ofOrder =
  (show: (context: BackEndContext, order: GroceryOrder) => Shown) => (context: BackEndContext) => {
    const order = ordersOf(context).find(({ id }) => id === context.req.param('id'))
    return order ? show(context, order) : missing(context)
  }
const missing = (context: BackEndContext) =>
  notePage(context, 'Página não encontrada', 'Ela pode ter mudado de endereço.', 404)

const pages = backEnd()
pages.use(async (context, next) => {
  welcome(context)
  await next()
})
pages
  .get('/', marketListPage)
  .get('/mercados', marketListPage)
  .get('/mercados/localizando', marketListPage)
  .get('/produtos/:slug/:aisle?', (context) =>
    atMarket((_context, market) => marketPage(context, market, context.req.param('aisle')))(context),
  )
  .get('/carrinho/:slug', atMarket(cartPage))
  .post(
    '/carrinho/:slug/itens',
    atMarket(async (context, market) => {
      const cart = cartAt(context, market)
      // The body is parsed from text whatever its content type, since the shop's script sends JSON
      // without naming it. A wish with neither a known id nor a name gives undefined and leaves
      // the cart as it was.
      const added = addTo(cart, JSON.parse(await context.req.text()))
      if (!added) return context.json({ message: 'Produto desconhecido' }, 422)
      // This quantity is what was just added, not what the cart now holds; the total covers the
      // whole cart.
      const { name, cents, quantity } = added
      return context.json({ name, quantity, value: cents / 100, total: money(totalOf(cart.entries)) })
    }),
  )
  /** Orders are paid at another site, which leads back here. */
  .post(
    '/carrinho/:slug/pedido',
    atMarket((context, market) => {
      // Copies, because addTo raises quantities in place and would otherwise change the order too.
      const entries = cartAt(context, market).entries.map((entry) => ({ ...entry }))
      const orders = ordersOf(context)
      // Counts on from the list's length: 80413 for an empty list, 80414 when it already holds one
      // order.
      const id = String(80413 + orders.length)
      orders.unshift({ id, market, entries, placed: context.var.world.time() })
      const site = siteOf(context)
      // The bank refuses return links that don't begin with this site's path.
      const asked = new URLSearchParams({
        valor: money(totalOf(entries)),
        volta: `${site}/pedidos/${id}/obrigado`,
        desiste: `${site}/carrinho/${market.slug}/`,
      })
      // Status 303 makes the browser open the bank with GET after this POST.
      return context.redirect(`${context.var.world.path}/grocery-bank/pagar?${asked}`, 303)
    }),
  )
  .get('/pedidos', ordersPage)
  .get('/pedidos/:id/obrigado', ofOrder(thanksPage))
  .get('/repetir-pedido/:id', ofOrder(repeatPage))
  .get('/ajuda', helpPage)
  .get('/prime', planPage)
  .get('/logout', (context) => {
    // The path must match the one used when the cookie was set, or the browser keeps it.
    deleteCookie(context, 'comprador', { path: siteOf(context) })
    return notePage(context, 'Você saiu da sua conta', 'Até a próxima compra!')
  })
  .get('/admin/*', (context) => notePage(context, 'Área do lojista', 'Entre com a conta da sua loja.'))

/** The partner's site for the brand: its API, and the pages that customers buy on. */
export const grocerySite = backEnd().route('/api/v2', groceryApi).route('/', pages)
