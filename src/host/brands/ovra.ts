import { InternationalStamp, LastLine, PickupStamp, SuggestStamp } from '../../brand_views'
import { imageIndex } from '../../core/brand'
import { ovraImages } from '../../core/brand/images/ovra'
import { Harrowfin } from '../../garage_page'
import { TukOvra, TukOvraEcommerce } from '../../grocery'
import {
  KelmDailyOfferSearchContainer,
  KelmOffer,
  KelmOfferScreen,
  KELMOffers,
  KELMStore,
} from '../../store_offers'
import type { BrandSetup } from '../BrandSetup'

export const brandSetup: BrandSetup = {
  key: 'ovra',
  modules: [
    { name: 'KELMOffer', moduleCall: () => KelmOfferScreen },
    { name: 'KELMOffers', moduleCall: () => KELMOffers },
    { name: 'KELMStore', moduleCall: () => KELMStore },
    { name: 'FennuMarketWebView', moduleCall: () => TukOvraEcommerce },
    { name: 'FennuMarket', moduleCall: () => TukOvra },
  ],
  plugins: [
    { name: 'ProductCell.LastLine', moduleCall: () => LastLine },
    { name: 'ProductCell.SuggestStamp', moduleCall: () => SuggestStamp },
    { name: 'ProductCell.InternationalStamp', moduleCall: () => InternationalStamp },
    { name: 'KelmDailyOfferSearchContainer', moduleCall: () => KelmDailyOfferSearchContainer },
    { name: 'kelm-offer-banner', moduleCall: () => KelmOffer },
    { name: 'ProductCell.PNLHStamp', moduleCall: () => PickupStamp },
    { name: 'Harrowfin', moduleCall: () => Harrowfin },
  ],
  assets: imageIndex(ovraImages),
}
