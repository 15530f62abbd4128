import { Stack } from '../../core/navigation'
import { detailRoutes } from '../detail/detailRoutes'
import { headerOptions, withWayOut } from '../navigation/headers'
import { FavoritesTabScreen } from './FavoritesTabScreen'

/** The tab of saved products, alike in every edition. */
export const FavoritesStack = () => (
  <Stack
    first="Wishlist"
    routes={{ Wishlist: { screen: FavoritesTabScreen, options: withWayOut }, ...detailRoutes() }}
    options={headerOptions('Favoritos')}
  />
)
