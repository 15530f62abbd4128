/*
 * Hosts the catalogue and replaces it as a whole when followCustomer calls back. The number of
 * visits is the key of Catalogue, so raising it unmounts the old one and mounts another with a new
 * store and new routes. While mounted, Catalogue follows the customer and the chosen place, and
 * shares its store through the context.
 */
import { useEffectEvent, useLayoutEffect, useState } from 'react'
import type { ScreenProperties } from '../../core/config'
import { NavigationRoot, Stack } from '../../core/navigation'
import { ThemeProvider } from '../../design_kit'
import { onPlaceChosen } from '../../offers'
import { forgetSteps } from './basket/changeBasket'
import type { DeepLink } from './entry/linkedStore'
import { routes } from './routes'
import { followCustomer } from './state/followCustomer'
import { followPlace } from './state/followPlace'
import { CatalogueContext, createKelmStore } from './state/KelmStore'
import { updateLastViewedStores } from './state/stores'

/** What the stores near the customer sell today. It starts over when another customer takes over, or after a logout. */
export function KELMStore({ deepLink }: ScreenProperties) {
  const [visits, setVisits] = useState(0)
  return (
    <ThemeProvider theme={{ brand: 'ovra' }}>
      <Catalogue key={visits} deepLink={deepLink} onLeave={() => setVisits((count) => count + 1)} />
    </ThemeProvider>
  )
}

function Catalogue({ deepLink, onLeave }: { deepLink?: DeepLink; onLeave: () => void }) {
  // Created once per mount and kept across renders, so the effect below subscribes once for each
  // store.
  const [store] = useState(createKelmStore)
  const [shown] = useState(() => routes(deepLink))
  // onLeave is a new function on each render of KELMStore. The effect event calls the latest one
  // without making the effect subscribe again.
  const leave = useEffectEvent(onLeave)
  useLayoutEffect(() => {
    const following = followCustomer(store, () => {
      // Needs the store that is being left, so it comes before leave, which brings in another.
      forgetSteps(store)
      leave()
    })
    const places = onPlaceChosen(() => void followPlace(store))
    // Without this, a store that was left would go on reacting to customers and places.
    return () => {
      following.remove()
      places.remove()
    }
  }, [store])
  return (
    <CatalogueContext value={store}>
      <NavigationRoot navigation={store.navigation}>
        <Stack routes={shown} first="HomeProxyScreen" onBack={() => void updateLastViewedStores(store)} />
      </NavigationRoot>
    </CatalogueContext>
  )
}
