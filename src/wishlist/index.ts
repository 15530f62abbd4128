export { getFreshCredentials } from './credentials'
export { store } from './store'
export { Wishlist, type WishlistProps } from './Wishlist'
export type { WishlistItem } from './WishlistItem'
