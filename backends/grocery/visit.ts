import { deleteCookie, getCookie, setCookie } from 'hono/cookie'
import { everyone } from '../people'
import type { BackEndContext } from '../world'
import { partnerToken } from './customer'
import { goods, type Good } from './goods'
import { groceryMarkets, type GroceryMarket } from './markets'

/** The address at which the site begins. */
export const siteOf = (context: BackEndContext) => `${context.var.world.path}/grocery-site`

/** The first page that an app opens carries the customer's token, if any. A cookie keeps it for the following pages. */
export function welcome(context: BackEndContext) {
  const { v, api_token = '', menu_disabled } = context.req.query()
  if (!v) return
  const path = siteOf(context)
  const options = { path, httpOnly: true, sameSite: 'Lax' } as const
  if (api_token) setCookie(context, 'comprador', api_token, options)
  else deleteCookie(context, 'comprador', { path })
  if (menu_disabled) setCookie(context, 'sem-menu', '1', options)
  else deleteCookie(context, 'sem-menu', { path })
}

/** The customer; undefined for visitors. The first page comes without the cookie, so its own token counts. */
export function shopper(context: BackEndContext) {
  const { v, api_token } = context.req.query()
  const token = v ? api_token : getCookie(context, 'comprador')
  return everyone.find(({ customerId }) => partnerToken(customerId) === token)
}

export const showsMenu = (context: BackEndContext) =>
  context.req.query('v') ? !context.req.query('menu_disabled') : !getCookie(context, 'sem-menu')

export type CartEntry = { good?: Good; name: string; cents: number; quantity: number }
type Cart = { entries: CartEntry[] }
export type GroceryOrder = {
  id: string
  market: GroceryMarket
  entries: CartEntry[]
  placed: Date
  isPaid?: boolean
}

/** A customer's cart at a market. */
export const cartAt = (context: BackEndContext, { slug }: GroceryMarket) =>
  context.var.world.keep(`grocery-cart:${shopper(context)?.customerId ?? ''}:${slug}`, (): Cart => ({
    entries: [],
  }))

/** A customer's orders at the markets, newest first. */
export const ordersOf = (context: BackEndContext) =>
  context.var.world.keep(`grocery-orders:${shopper(context)?.customerId ?? ''}`, (): GroceryOrder[] => {
    const [market] = groceryMarkets
    if (!market || !shopper(context)?.isRegular) return []
    const entries = goods
      .filter((_good, place) => place % 6 === 1)
      .map((good) => ({ good, name: good.name, cents: good.cents, quantity: 2 }))
    return [{ id: '80412', market, entries, placed: context.var.world.past(24 * 9), isPaid: true }]
  })

export const totalOf = (entries: CartEntry[]) =>
  entries.reduce((sum, { cents, quantity }) => sum + cents * quantity, 0)

/** Adds a product to a cart, either by its id or as described by the customer. */
export function addTo(cart: Cart, asked: { id?: number; name?: string; quantity?: number }) {
  const good = goods.find(({ id }) => id === asked.id)
  const name = good?.name ?? (asked.name ?? '').slice(0, 60)
  const quantity = Math.max(1, Math.min(99, Math.trunc(Number(asked.quantity)) || 1))
  if (!name) return undefined
  const known = cart.entries.find((entry) => entry.name === name)
  // Products that the market doesn't list are priced later, and count as ten reais until then.
  const entry = known ?? { good, name, cents: good?.cents ?? 1000, quantity: 0 }
  if (!known) cart.entries.push(entry)
  entry.quantity += quantity
  return { ...entry, quantity }
}
