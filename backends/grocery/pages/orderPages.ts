/*
 * Shows a cart, the confirmation of its order, the list of past orders and a single order to
 * repeat. Amounts stay in cents until `money` formats them, and the same helpers print the lines
 * and the total throughout. An order is stored before payment without `isPaid`; the confirmation
 * page sets it, and from then on the order appears in the list.
 */
import { html, raw } from 'hono/html'
import { money } from '../../catalogue/money'
import type { BackEndContext } from '../../world'
import { nextDelivery, type GroceryMarket } from '../markets'
import { cartAt, ordersOf, shopper, siteOf, totalOf, type CartEntry, type GroceryOrder } from '../visit'
import { sitePage } from './layout'

/**
 * Shows the price of the whole line, not of one piece: 2 pieces at 1250 cents give 2500. Names may
 * be the customer's own words, which `html` escapes.
 */
const lines = (entries: CartEntry[]) =>
  entries.map(
    ({ name, cents, quantity }) =>
      html`<div class="line"><span>${quantity} × ${name}</span><b>${money(cents * quantity)}</b></div>`,
  )
const total = (entries: CartEntry[]) =>
  html`<p class="total"><span>Total</span><span>${money(totalOf(entries))}</span></p>`

/** The cart of a market, which is paid at the bank's site. */
export function cartPage(context: BackEndContext, market: GroceryMarket) {
  const { entries } = cartAt(context, market)
  const shop = `${siteOf(context)}/produtos/${market.slug}/`
  // Cents still lacking for the minimum, which is kept in reais. With a minimum of 80 and a cart
  // of 3000 cents, 8000 - 3000 leaves 5000, so the note shows instead of the order button. Zero or
  // less shows the button, which is also the case for a market without a minimum.
  const missing = 100 * (market.minimum ?? 0) - totalOf(entries)
  return sitePage(context, {
    title: `Carrinho ${market.name}`,
    hasHeader: true,
    body: entries.length
      ? html`<h1>Seu carrinho</h1>
          ${lines(entries)} ${total(entries)}
          ${missing > 0 && html`<p class="note">Faltam ${money(missing)} para o pedido mínimo desta loja.</p>`}
          <div class="stack">
            ${
              missing <= 0 &&
              html`<form method="post" action="${siteOf(context)}/carrinho/${market.slug}/pedido">
                <button>Finalizar compra</button>
              </form>`
            }
            <a class="button plain" href="${shop}">Continuar comprando</a>
          </div>`
      : html`<div class="middle">
          <h1>Seu carrinho está vazio</h1>
          <div class="stack"><a class="button" href="${shop}">Ver produtos</a></div>
        </div>`,
  })
}

/** The confirmation of an order. The first time, it also reports the purchase to the app. */
export function thanksPage(context: BackEndContext, order: GroceryOrder) {
  // The app gets reais, not cents: two pieces at 1250 make a `value` of 25, with 12.5 for the
  // item. Products that the customer described have no `good`, so JSON leaves out their `item_id`.
  // Names stay out of the message, which is written into the script unescaped.
  const purchase = {
    type: 'purchase_mercadofennu',
    event: true,
    params: {
      value: totalOf(order.entries) / 100,
      items: order.entries.map(({ good, cents, quantity }) => ({
        item_id: good?.id,
        value: cents / 100,
        quantity,
      })),
    },
  }
  // Must be read before `isPaid` is set below. On a reload it is false, so the purchase isn't
  // reported twice and a cart filled since then is kept.
  const isNews = !order.isPaid
  // The order holds its own copies of the entries, so emptying the cart doesn't touch it.
  if (isNews) cartAt(context, order.market).entries = []
  order.isPaid = true
  return sitePage(context, {
    title: 'Pedido confirmado',
    hasHeader: true,
    body: html`<div class="middle">
        <h1>Pedido confirmado!</h1>
        <p>${order.market.name}: ${nextDelivery(order.market, context.var.world)}</p>
      </div>
      ${lines(order.entries)} ${total(order.entries)}
      <div class="stack"><a class="button" href="${siteOf(context)}/pedidos/">Ver meus pedidos</a></div>
      ${
        isNews &&
        html`<script>
          tell(${raw(JSON.stringify(purchase))})
        </script>`
      }`,
  })
}

export function ordersPage(context: BackEndContext) {
  const person = shopper(context)
  // Orders are stored as soon as the customer leaves for the bank, so those given up there must be
  // left out.
  const orders = ordersOf(context).filter(({ isPaid }) => isPaid)
  const site = siteOf(context)
  return sitePage(context, {
    title: 'Pedidos',
    body: html`<h1>${person ? 'Seus pedidos' : 'Entre na sua conta para ver seus pedidos'}</h1>
      ${person && !orders.length && html`<p class="middle grey">Você ainda não fez pedidos.</p>`}
      ${orders.map(
        ({ id, market, entries, placed }) =>
          html`<div class="card">
            <div>
              <b>${market.name}</b>
              <p class="grey">Pedido ${id}, ${placed.toLocaleDateString('pt-BR')}</p>
              <p>${money(totalOf(entries))}</p>
            </div>
            <a class="button plain" style="width:auto" href="${site}/repetir-pedido/${id}/">Repetir</a>
          </div>`,
      )}`,
  })
}

/** The products of an order, with a link to its market. */
export const repeatPage = (context: BackEndContext, { market, entries }: GroceryOrder) =>
  sitePage(context, {
    title: 'Repetir pedido',
    body: html`<h1>Comprar de novo</h1>
      <p class="grey">${market.name}</p>
      ${lines(entries)} ${total(entries)}
      <div class="stack">
        <a class="button" href="${siteOf(context)}/produtos/${market.slug}/">Ir para ${market.name}</a>
      </div>`,
  })
