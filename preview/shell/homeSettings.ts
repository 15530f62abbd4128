import type { BrandKey } from '../../src/core/brand'

/** Where the home finds the offer of the day and what was seen last, and the campaigns that its widgets belong to. */
export const homeSettings = (_backEnds: string, brand: BrandKey) => ({
  offers_position: brand === 'teka' ? 'contenttop2,contenttop1' : 'contenttop1',
  lastViewedPlacementId: 'home_page.rr3',
  home_cart_recovery_crmkey: 'app-home-cesta',
  home_last_order_crmkey: 'app-home-ultimo-pedido',
  home_last_viewed_crmkey: 'app-home-vistos',
  home_explore_crmkey: 'app-home-explore',
})
