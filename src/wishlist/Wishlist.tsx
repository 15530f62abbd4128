import { Provider } from 'react-redux'
import { store } from './store'
import { WishlistScreen, type WishlistProps } from './WishlistScreen'

/**
 * The saved products of a customer or visitor, as a screen of its own or inside another feature. The session always
 * comes from the shell.
 */
export const Wishlist = (props: WishlistProps) => (
  <Provider store={store()}>
    <WishlistScreen {...props} />
  </Provider>
)
