import type { BrandKey } from '../../src/core/brand'

/** Settings of the home: the positions for its offers, and the campaigns of its widgets. */
export const homeSettings = (_backEnds: string, brand: BrandKey) => ({
  offers_position: brand === 'teka' ? 'contenttop2,contenttop1' : 'contenttop1',
  lastViewedPlacementId: 'home_page.rr3',
  home_cart_recovery_crmkey: 'app-home-cesta',
  home_last_order_crmkey: 'app-home-ultimo-pedido',
  home_last_viewed_crmkey: 'app-home-vistos',
  home_explore_crmkey: 'app-home-explore',
})
