import { sharedImages } from '../sharedImages'
import menu_knowYou from './menu_knowYou.png'
import whishlist_placeholder from './whishlist_placeholder.png'

/** The pictures of vrun's app. */
export const vrunImages = {
  ...sharedImages,
  menu_knowYou: () => menu_knowYou,
  whishlist_placeholder: () => whishlist_placeholder,
}
