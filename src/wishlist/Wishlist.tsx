import { Provider } from 'react-redux'
import { store } from './store'
import { WishlistScreen, type WishlistProps } from './WishlistScreen'

/**
 * The saved products of a customer or visitor, as a screen of the shell's or within another feature. Only the shell
 * tells whose they are.
 */
export const Wishlist = (props: WishlistProps) => (
  <Provider store={store()}>
    <WishlistScreen {...props} />
  </Provider>
)
