import { sharedImages } from '../sharedImages'
import filter from '../shared/filter.png'
import menu_dailyOfferBadge from './menu_dailyOfferBadge.png'
import menu_icoHeartOff from './menu_icoHeartOff.png'
import menu_icoHeartOn from './menu_icoHeartOn.png'
import menu_knowYou from './menu_knowYou.png'
import seloPrimeCell from './seloPrimeCell.png'
import whishlist_placeholder from './whishlist_placeholder.png'

/** The pictures of pilo's app. */
export const piloImages = {
  ...sharedImages,
  filter: () => filter,
  menu_dailyOfferBadge: () => menu_dailyOfferBadge,
  menu_icoHeartOff: () => menu_icoHeartOff,
  menu_icoHeartOn: () => menu_icoHeartOn,
  menu_knowYou: () => menu_knowYou,
  seloPrimeCell: () => seloPrimeCell,
  whishlist_placeholder: () => whishlist_placeholder,
}
