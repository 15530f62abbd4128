import { useEffect, useEffectEvent, useState } from 'react'
import { GestureHandlerRootView } from 'react-native-gesture-handler'
import { NavigationRoot, Stack } from '../../core/navigation'
import { NativeBridge } from '../../core/shell'
import { basketNavigation, getCurrentRoute } from '../navigation/navigation'
import { ROUTES, type RouteName } from '../navigation/routes'
import { restoreScreen } from '../session/answers'
import { BasketThemeProvider } from '../theme/BasketThemeProvider'
import { BasketModal } from './BasketModal'
import { openBasket, type BasketProperties, type OpenBasket } from './openBasket'
import { routes } from './routes'

/** The basket's screens, with their theme and navigation. */
export function BasketApp(properties: BasketProperties) {
  const [basket, setBasket] = useState<OpenBasket>()
  const open = useEffectEvent(() => openBasket(properties, setBasket))
  useEffect(() => open(), [])
  return basket && <BasketScreens {...basket} />
}

function BasketScreens({ brand, isServerDriven }: OpenBasket) {
  const [screens] = useState(() => routes(isServerDriven, brand))
  const [front, setFront] = useState<string>()
  return (
    <GestureHandlerRootView style={{ flex: 1 }}>
      <BasketThemeProvider brand={brand}>
        <NavigationRoot
          navigation={navigation}
          onChange={({ index, routes: open }) => setFront(open[index]?.name)}
        >
          <Stack
            routes={screens}
            first={isServerDriven ? ROUTES.BASKET : ROUTES.APP_LOADING}
            onBack={isServerDriven ? (screen) => void restoreScreen(screen) : undefined}
          />
        </NavigationRoot>
        {/* An iPhone can't show this dialog over the payment screen, which therefore contains its own. */}
        {front !== ROUTES.PAYMENT && <BasketModal />}
      </BasketThemeProvider>
    </GestureHandlerRootView>
  )
}

const { BASKET, APP_LOADING, EMPTY_BASKET } = ROUTES
const firstScreens: (RouteName | null)[] = [BASKET, APP_LOADING, EMPTY_BASKET]
/** The back key closes the basket from its main screen, as the arrow does, even if it was chosen among several. */
const navigation = {
  ...basketNavigation,
  leave: () =>
    firstScreens.includes(getCurrentRoute())
      ? NativeBridge.Navigation.closeShellContainer()
      : basketNavigation.leave(),
}
