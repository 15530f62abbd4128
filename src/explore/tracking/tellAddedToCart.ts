import { logEvent } from '../../core/tracking'
import type { ExploreProduct } from '../store/records'

/** The screens with a buy button, by their names in event logs and marketing. */
const places = {
  detail: { description: 'offer_page', fb_content_type: 'explore_offer_page' },
  game: { description: 'tinder', fb_content_type: 'tinder' },
}

/** Tells that a product went into the cart, and from which screen. */
export function tellAddedToCart({ prodId, price }: ExploreProduct, place: keyof typeof places) {
  const { description, fb_content_type } = places[place]
  logEvent('EXPLORE_ADD_TO_CART', { productId: prodId, product_price: price, description })
  logEvent('fb_mobile_add_to_cart', { fb_content_id: prodId, fb_currency: 'BRL', fb_content_type })
}
