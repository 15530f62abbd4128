import { useEffect, useEffectEvent, useLayoutEffect, useState } from 'react'
import type { ScreenProperties } from '../../core/config'
import { NavigationRoot, Stack } from '../../core/navigation'
import { EventManager, useIsCovered } from '../../core/shell'
import { ThemeProvider } from '../../design_kit'
import { forgetSteps } from './basket/changeBasket'
import type { DeepLink } from './entry/linkedStore'
import { routes } from './routes'
import { followCustomer } from './state/followCustomer'
import { CatalogueContext, createKelmStore, type KelmStore } from './state/KelmStore'
import { updateLastViewedStores } from './state/stores'

/** The shelves of the stores around the customer, for today. It begins anew when the customer leaves it to another. */
export function KELMStore({ deepLink }: ScreenProperties) {
  const [visits, setVisits] = useState(0)
  return (
    <ThemeProvider theme={{ brand: 'ovra' }}>
      <Catalogue key={visits} deepLink={deepLink} onLeave={() => setVisits((count) => count + 1)} />
    </ThemeProvider>
  )
}

function Catalogue({ deepLink, onLeave }: { deepLink?: DeepLink; onLeave: () => void }) {
  const [store] = useState(createKelmStore)
  const [shown] = useState(() => routes(deepLink))
  const leave = useEffectEvent(onLeave)
  useLayoutEffect(() => {
    const following = followCustomer(store, () => {
      forgetSteps()
      leave()
    })
    return () => following.remove()
  }, [store])
  useShellsWayBack(store)
  return (
    <CatalogueContext value={store}>
      <NavigationRoot navigation={store.navigation}>
        <Stack routes={shown} first="HomeProxyScreen" onBack={() => void updateLastViewedStores(store)} />
      </NavigationRoot>
    </CatalogueContext>
  )
}

/** An iPhone has no back key: the bar that the shell draws asks instead. */
function useShellsWayBack({ navigation }: KelmStore) {
  const isCovered = useIsCovered()
  const goBack = useEffectEvent(() => {
    if (!isCovered()) navigation.leave()
  })
  useEffect(() => {
    const listening = EventManager.addListener('goBack', () => goBack())
    return () => listening.remove()
  }, [])
}
