/*
 * Maps picture names to functions that return the picture, for `imageIndex` to turn into getters.
 * Bundled pictures are imported, while a few are given as a web address built by `ovraPicture`.
 * Because the entries are functions, neither a picture nor an address is needed until its name is
 * read.
 */
import { ovraPicture } from '../imageServers'
import { sharedImages } from '../sharedImages'
import filter from '../shared/filter.png'
import iconAdd from '../shared/iconAdd.png'
import iconRemove from '../shared/iconRemove.png'
import iconStore from '../shared/iconStore.png'
import iconStoreMap from '../shared/iconStoreMap.png'
import kelm_discountActivated from './kelm_discountActivated.png'
import kelm_discountActivatedFistTime from './kelm_discountActivatedFistTime.png'
import kelm_offerBannerPin from './kelm_offerBannerPin.png'
import kelm_step01 from './kelm_step01.png'
import kelm_step02 from './kelm_step02.png'
import kelm_step03 from './kelm_step03.png'
import kelmstore_map from './kelmstore_map.png'
import menu_dailyOfferBadge from './menu_dailyOfferBadge.png'
import seloPNLH from './seloPNLH.png'
import seloPrimeCell from './seloPrimeCell.png'

/** The pictures of ovra's app; the last three come from its image server. */
export const ovraImages = {
  ...sharedImages,
  // Entries from here on come after the spread, so they would replace a shared picture of the same
  // name.
  filter: () => filter,
  iconAdd: () => iconAdd,
  iconRemove: () => iconRemove,
  iconStore: () => iconStore,
  iconStoreMap: () => iconStoreMap,
  kelm_discountActivated: () => kelm_discountActivated,
  kelm_discountActivatedFistTime: () => kelm_discountActivatedFistTime,
  kelm_offerBannerPin: () => kelm_offerBannerPin,
  kelm_step01: () => kelm_step01,
  kelm_step02: () => kelm_step02,
  kelm_step03: () => kelm_step03,
  kelmstore_map: () => kelmstore_map,
  menu_dailyOfferBadge: () => menu_dailyOfferBadge,
  seloPNLH: () => seloPNLH,
  seloPrimeCell: () => seloPrimeCell,
  menu_bannerKelmBg: () => fetched('menu_bannerKelmBg3x.png'),
  menu_knowYou: () => fetched('menu_knowYou3x.jpg'),
  whishlist_placeholder: () => fetched('whishlist_placeholder3x.png'),
}

/**
 * Defined below its users, which works because they call it only when a picture is read. The
 * address is built anew each time, so a change to `imageServers` takes effect at the next reading.
 */
const fetched = (file: string) => ({ uri: ovraPicture(`/tessik/2019/11/04/${file}`) })
