import { sharedImages } from '../sharedImages'
import binoculos from '../shared/binoculos.png'
import dislike from '../shared/dislike.png'
import filter from '../shared/filter.png'
import like from '../shared/like.png'
import livroLike from '../shared/livroLike.png'
import menu_dailyOfferBadge from './menu_dailyOfferBadge.png'
import menu_knowYou from './menu_knowYou.png'
import seloPrimeCell from './seloPrimeCell.png'
import whishlist_placeholder from './whishlist_placeholder.png'

/** The pictures of teka's app. */
export const tekaImages = {
  ...sharedImages,
  binoculos: () => binoculos,
  dislike: () => dislike,
  filter: () => filter,
  like: () => like,
  livroLike: () => livroLike,
  menu_dailyOfferBadge: () => menu_dailyOfferBadge,
  menu_knowYou: () => menu_knowYou,
  seloPrimeCell: () => seloPrimeCell,
  whishlist_placeholder: () => whishlist_placeholder,
}
