/*
 * Looks up the extra settings of a screen by its name, building them from the root address of the
 * back ends.
 */
import { contentSlots } from './contentSlots'
import { productEndpoints } from './productEndpoints'

type Settings = Record<string, unknown>

/** The settings that the shell gives a screen beyond those that every screen gets. */
const settingsOf: Record<string, (backEnds: string) => Settings> = {
  Dorer: () => ({ conditions_url: 'hotsite/dorer-termos' }),
  Finance: () => ({
    finance_tab1_url: '/hotsite/cartao',
    finance_tab2_url: '/hotsite/cartao-vantagens',
    finance_tab3_url: '/hotsite/cartao-ofertas',
  }),
  // The slots run from ContentTop1 to ContentBottom9, 27 in all.
  Hotsite: (backEnds) => ({
    indexedHotsiteKeys: contentSlots,
    quessal_endpoint: `${backEnds}/search/search`,
    seller_info_endpoint: `${backEnds}/search/run-query/catalogo/seller-rating/3`,
    productListLimit: 20,
    productListSortBy: 'bestSellers',
    searchSuggestionEnabled: true,
    showQarvAds: true,
    store_in_store_enabled: true,
  }),
  ProductPage: (backEnds) => ({ endpoints: productEndpoints(backEnds) }),
}

/**
 * A screen without an entry gets an empty object, so the result can be spread or read without a
 * check. Settings are built anew on each call.
 */
export const screenSettings = (screen: string, backEnds: string): Settings =>
  settingsOf[screen]?.(backEnds) ?? {}
