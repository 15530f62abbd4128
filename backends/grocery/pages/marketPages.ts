/*
 * Builds the list of markets and the page on which customers fill a cart. The server renders the
 * shelves of every aisle and hides those not chosen, so the script can switch aisles by toggling
 * `hidden` and updating the address. Pressing a product or sending the form posts a wish to the
 * cart's `itens` address, and the answer updates the total, the notice and the app. The script
 * relies on the layout for `tell` and for the `told` element.
 */
import { html, raw } from 'hono/html'
import { money } from '../../catalogue/money'
import type { BackEndContext } from '../../world'
import { aislesOf, goodsOf, type Good } from '../goods'
import { groceryMarkets, nextDelivery, type GroceryMarket } from '../markets'
import { cartAt, siteOf, totalOf } from '../visit'
import { sitePage } from './layout'

/**
 * Gives false for a market without a logo, which `html` renders as nothing. The picture's `alt` is
 * empty because the name stands next to it.
 */
const logo = (context: BackEndContext, { id, hasNoLogo }: GroceryMarket) =>
  !hasNoLogo && html`<img src="${context.var.origin}/pictures/market/${id}.svg" alt="" />`

/** The list of markets, for customers who come through the site instead of an app. */
export const marketListPage = (context: BackEndContext) =>
  sitePage(context, {
    title: 'Mercados',
    body: html`<h1>Onde você quer comprar hoje?</h1>
      ${groceryMarkets
        .filter(({ isKelm }) => !isKelm)
        .map(
          (market) =>
            html`<a class="card" href="${siteOf(context)}/produtos/${market.slug}/">
              ${logo(context, market)}
              <div>
                <b>${market.name}</b>
                <p class="grey">${nextDelivery(market, context.var.world)}</p>
                ${market.minimum && html`<p class="grey">pedido mínimo de ${money(100 * market.minimum)}</p>`}
              </div>
            </a>`,
        )}`,
  })

/** A market's products. Choosing an aisle doesn't reload the page. */
export function marketPage(context: BackEndContext, market: GroceryMarket, chosen = '') {
  const site = siteOf(context)
  // The slash at the end matters: the script cuts this many characters off the address to find the
  // aisle after going back. What is left, such as `7/`, loses its slash and becomes the id `7`; an
  // empty rest shows every shelf.
  const shop = `${site}/produtos/${market.slug}/`
  const cart = `${site}/carrinho/${market.slug}/`
  const aisles = aislesOf(market)
  // Decides whether the bar with the total starts hidden. The bar is in the page even for an empty
  // cart, because the script reveals it after the first product instead of building it.
  const { entries } = cartAt(context, market)
  // An empty id stands for no aisle: its link is the shop's own address, and it is marked as
  // current when the address names no aisle. The link also works as a normal page load, since the
  // server reads the aisle from the address as well.
  const chip = (id: string, title: string) =>
    html`<a
      href="${shop}${id && `${id}/`}"
      data-aisle="${id}"
      ${id === chosen ? raw('aria-current="page"') : ''}
      >${title}</a
    >`
  // Scripts in the body run before the bar and the notice exist, so the script's queue starts at
  // DOMContentLoaded and presses made earlier wait for it. Two quick presses give two requests in
  // order, the second sent after the first is answered. A failed request ends in a notice, and the
  // queue goes on with the next wish. Wishes from the form have a name but no id, so they are
  // reported to the app under another type and without `item_id`.
  return sitePage(context, {
    title: market.name,
    hasHeader: true,
    // The script comes first, because customers can press the products as soon as they show.
    body: html`<script>
        ${raw(shoppingScript(shop, `${cart}itens`))}
      </script>
      <div class="card">
        ${logo(context, market)}
        <div>
          <h1>${market.name}</h1>
          <p class="grey">${nextDelivery(market, context.var.world)}</p>
        </div>
      </div>
      <div class="chips">${chip('', 'Tudo')}${aisles.map(({ id, title }) => chip(id, title))}</div>
      ${aisles.map(
        ({ id, title }) =>
          html`<section data-shelf="${id}" ${chosen && id !== chosen ? raw('hidden') : ''}>
            <h2>${title}</h2>
            <div class="goods">
              ${goodsOf(market)
                .filter(({ aisle }) => aisle === id)
                .map((good) => goodCard(context, good))}
            </div>
          </section>`,
      )}
      <h2>Não achou? A gente procura na loja</h2>
      <form class="ask" id="ask">
        <input name="name" aria-label="O que você procura?" placeholder="Ex.: pimenta-biquinho" required />
        <button>Pedir</button>
      </form>
      <div class="bar" style="margin:24px -12px -24px" ${entries.length ? '' : raw('hidden')}>
        <a class="button" id="cart" href="${cart}">
          <span>Ver carrinho</span><span id="total">${money(totalOf(entries))}</span>
        </a>
      </div>`,
  })
}

/**
 * The button carries just the product's id. The script's click listener on the document reads it,
 * turns it back into a number and asks for one piece, so a card needs no handler of its own. The
 * label includes the name to tell the buttons apart for screen readers.
 */
const goodCard = ({ var: { origin } }: BackEndContext, { id, name, unit, cents, shape, colour }: Good) =>
  html`<article class="good">
    <img src="${origin}/pictures/${shape}/${colour}.svg" alt="" loading="lazy" />
    <h3>${name}</h3>
    <p class="grey">${unit}</p>
    <strong>${money(cents)}</strong>
    <button data-good="${id}" aria-label="Adicionar ${name}">Adicionar</button>
  </article>`

/** Adds products to the cart one after the other. The link to the cart waits until that is done. */
const shoppingScript = (shop: string, items: string) => `
var last = new Promise(function (ready) { document.addEventListener('DOMContentLoaded', ready) })
function say(text) {
  var told = document.getElementById('told')
  told.textContent = text
  clearTimeout(say.ends)
  say.ends = setTimeout(function () { told.textContent = '' }, 2500)
}
function put(wish) {
  last = last
    .then(function () { return fetch(${JSON.stringify(items)}, { method: 'POST', body: JSON.stringify(wish) }) })
    .then(function (answer) { if (!answer.ok) throw answer; return answer.json() })
    .then(function (news) {
      document.querySelector('.bar').hidden = false
      document.getElementById('total').textContent = news.total
      say(news.name + ' no carrinho')
      var params = { value: news.value, item_quantity: news.quantity }
      if (wish.id) params.item_id = wish.id
      tell({ type: wish.id ? 'add_to_cart_mercadofennu' : 'add_custom_to_cart_mercadofennu', event: true, params: params })
    })
    .catch(function () { say('Não deu certo. Tente de novo.') })
}
function show(aisle) {
  document.querySelectorAll('[data-shelf]').forEach(function (shelf) { shelf.hidden = !!aisle && shelf.dataset.shelf !== aisle })
  document.querySelectorAll('[data-aisle]').forEach(function (chip) {
    if (chip.dataset.aisle === aisle) chip.setAttribute('aria-current', 'page')
    else chip.removeAttribute('aria-current')
  })
}
window.addEventListener('popstate', function () { show(location.pathname.slice(${shop.length}).replace('/', '')) })
document.addEventListener('click', function (event) {
  var pressed = event.target.closest('[data-good], [data-aisle], #cart')
  if (!pressed) return
  event.preventDefault()
  if (pressed.dataset.good) put({ id: Number(pressed.dataset.good), quantity: 1 })
  else if (pressed.id === 'cart') last.then(function () { location.assign(pressed.href) })
  else {
    if (pressed.href !== location.href) history.pushState(null, '', pressed.href)
    show(pressed.dataset.aisle)
  }
})
document.addEventListener('submit', function (event) {
  event.preventDefault()
  put({ name: event.target.name.value, quantity: 1 })
  event.target.reset()
})`
