import { Stack } from '../../core/navigation'
import { detailRoutes } from '../detail/detailRoutes'
import { headerOptions, withWayOut } from '../navigation/headers'
import { FavoritesTabScreen } from './FavoritesTabScreen'

/** The tab of saved products, alike in every edition but for its header. */
export const FavoritesStack = (look: { headerColor?: string; brand?: string }) => (
  <Stack
    first="Wishlist"
    routes={{ Wishlist: { screen: FavoritesTabScreen, options: withWayOut(look) }, ...detailRoutes() }}
    options={headerOptions({ title: 'Favoritos', ...look })}
  />
)
