import { Provider } from 'react-redux'
import type { SessionNews } from '../core/session'
import type { WishlistConfigs } from './requests'
import { store } from './store'
import type { WishlistItem } from './WishlistItem'
import { WishlistScreen } from './WishlistScreen'

/**
 * The saved products of a customer or visitor, as a screen of the shell's or within another feature. Only the shell
 * tells whose they are.
 */
export const Wishlist = (props: WishlistProps) => (
  <Provider store={store()}>
    <WishlistScreen {...props} />
  </Provider>
)
export type WishlistProps = SessionNews & {
  configs: WishlistConfigs
  /** Takes a pressed product over from the list, which else opens its page. */
  onPressWishlistItem?: (item: WishlistItem, index: number) => void
}
