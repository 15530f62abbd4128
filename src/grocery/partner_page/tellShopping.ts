/*
 * Translates shopping events from the partner's pages into calls to the shell's analytics.
 * Purchases and additions to the cart are first reported to Facebook with a value and a content
 * record built by `contentOf`; then every event, known or not, goes to Firebase under its own
 * name.
 */
import { callShell } from '../../core/shell'

type Item = { item_id?: unknown; value?: number; quantity?: number }
type Shopping = Item & { items?: Item[] | null; item_quantity?: number }

/** Tells the shell's analytics what a page of the partner's has said of the customer's shopping. */
export function tellShopping(event: string, params: unknown) {
  // `params` comes from a web page and can be anything, so what isn't an object counts as empty.
  const shopping: Shopping = params && typeof params === 'object' ? params : {}
  const { value = 0, item_quantity = 0, items } = shopping
  if (event === 'purchase_mercadofennu') {
    const content = contentOf(Array.isArray(items) ? items : [])
    callShell('ShellAnalytics', 'logPurchaseOnFacebook', value, content)
    callShell('ShellAnalytics', 'logEventWithValueOnFacebook', 'Subscribe', value, content)
  }
  if (event === 'add_to_cart_mercadofennu' || event === 'add_custom_to_cart_mercadofennu') {
    // A cart event is itself the single item, with its number under `item_quantity`. The value
    // sent is the total: 2.5 × 4 gives 10.
    const content = contentOf([{ ...shopping, quantity: item_quantity }])
    for (const name of ['fb_mobile_add_to_cart', 'StartTrial'])
      callShell('ShellAnalytics', 'logEventWithValueOnFacebook', name, value * item_quantity, content)
  }
  callShell('ShellAnalytics', 'logEventOnFirebase', event, params)
}

const contentOf = (items: Item[]) => ({
  fb_content: JSON.stringify(
    items.map(({ item_id, value, quantity }) => ({
      id: item_id ? 'FENNU_MARKET_PRODUCT' : 'FENNU_MARKET_CUSTOM_PRODUCT',
      item_price: value,
      quantity,
    })),
  ),
  fb_currency: 'BRL',
  fb_content_type: 'product',
})
