/*
 * Shows one product in a navigation stack of its own, with a store that belongs to this component
 * and isn't shared with the feed. The session goes into the store before the first render of the
 * screens, which read it from there.
 */
import { useState } from 'react'
import { Provider } from 'react-redux'
import { NavigationRoot, Stack } from '../../core/navigation'
import { detailRoutes } from '../detail/detailRoutes'
import { exploreNavigation } from '../navigation/exploreNavigation'
import { headerOptions } from '../navigation/headers'
import { createExploreStore } from '../store/exploreStore'
import type { ExploreProduct } from '../store/records'
import { sessionActions, type ExploreSession } from '../store/sessionSlice'

/** The feed's product page without the feed, with the screens that it opens. */
export function ProductDetail({ product, session }: ProductDetailProps) {
  // The initializer runs once per mount, so a later `session` property doesn't reach the store.
  const [store] = useState(() => {
    const made = createExploreStore()
    made.dispatch(sessionActions.sessionChanged(session))
    return made
  })
  // `Product` is taken out to give it the parameters that `useDetail` reads: the product, and the
  // tab whose detail state it shows.
  const { Product, ...others } = detailRoutes()
  return (
    <Provider store={store}>
      <NavigationRoot navigation={exploreNavigation}>
        <Stack
          first="Product"
          routes={{ Product: { ...Product, params: { product, location: 'Tab1' } }, ...others }}
          options={headerOptions('Favoritos')}
        />
      </NavigationRoot>
    </Provider>
  )
}
type ProductDetailProps = { product: ExploreProduct; session: Partial<ExploreSession> }
