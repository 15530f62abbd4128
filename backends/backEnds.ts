import { accounts } from './account'
import { ads } from './ads'
import { basket } from './basket'
import { carts } from './basket/carts'
import { basketSession } from './basket_session'
import { composition } from './composition'
import { customers } from './customers'
import { descriptions } from './descriptions'
import { events } from './events'
import { explore } from './explore'
import { feedVendor } from './explore/vendor'
import { freight } from './freight'
import { groceryBank } from './grocery/pages/bank'
import { groceryGateway } from './grocery/gateway'
import { grocerySite } from './grocery/site'
import { history } from './history'
import { inbox } from './inbox'
import { offers } from './offers'
import { optIn } from './optIn'
import { places } from './places'
import { postalCodes } from './postalCodes'
import { publications } from './publications'
import { questions } from './questions'
import { ranking } from './ranking'
import { recommendations } from './recommendations'
import { reports } from './reports'
import { reviews } from './reviews'
import { search } from './search'
import { segments } from './segments'
import { slugs } from './slugs'
import { storeOffers } from './store_offers'
import { stores } from './stores'
import { subscription } from './subscription'
import { vehicleService } from './vehicles'
import { videos } from './videos'
import { wallet } from './wallet'
import { wishlist } from './wishlist'

/** The back ends by their names in addresses. `preview/shell/remoteConfigs.ts` configures which client calls which. */
export const backEnds = {
  accounts,
  ads,
  basket,
  'basket-session': basketSession,
  cart: carts,
  composition,
  customers,
  descriptions,
  events,
  explore,
  'feed-vendor': feedVendor,
  freight,
  'grocery-bank': groceryBank,
  'grocery-gateway': groceryGateway,
  'grocery-site': grocerySite,
  history,
  inbox,
  offers,
  'opt-in': optIn,
  places,
  'postal-codes': postalCodes,
  publications,
  questions,
  ranking,
  recommendations,
  reports,
  reviews,
  search,
  segments,
  slugs,
  'store-offers': storeOffers,
  stores,
  subscription,
  vehicles: vehicleService,
  videos,
  wallet,
  wishlist,
}
export type BackEndName = keyof typeof backEnds
