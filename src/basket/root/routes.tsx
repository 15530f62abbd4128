import { View } from 'react-native'
import type { BrandKey } from '../../core/brand'
import type { StackRoute } from '../../core/navigation'
import { AppLoadingScreen } from '../classic/AppLoadingScreen'
import { BasketScreen as ClassicBasketScreen } from '../classic/BasketScreen'
import { AddressesScreen } from '../delivery/AddressesScreen'
import { FreightScreen } from '../delivery/FreightScreen'
import { navigationOptions } from '../navigation/headers'
import type { RouteName } from '../navigation/routes'
import { BasketScreen } from '../server/BasketScreen'
import { EmptyBasketScreen } from '../server/EmptyBasketScreen'
import { BasketSelectionScreen } from '../server/selection/BasketSelectionScreen'
import { getLocale } from '../texts/getLocale'
import { getBasketTheme } from '../theme/BasketThemeProvider'
import { CouponPromotionScreen } from '../coupon/CouponPromotionScreen'
import { CouponScreen } from '../coupon/CouponScreen'
import { PaymentModal } from '../payment/PaymentModal'
import { ThanksScreen } from '../thanks/ThanksScreen'
import { BasketModal } from './BasketModal'

/** The basket's screens. The basket itself is either the server-driven or the classic one. */
export function routes(isServerDriven: boolean, brand: BrandKey): Partial<Record<RouteName, StackRoute>> {
  const { DEFAULT, FREIGHT, ADDRESS, BASKET_SELECTION, COUPON, THANKS } = navigationOptions
  const basket = { ...DEFAULT, title: getLocale().basket }
  return {
    BASKET: { screen: isServerDriven ? BasketScreen : ClassicBasketScreen, options: basket },
    APP_LOADING: { screen: AppLoadingScreen, options: basket },
    EMPTY_BASKET: { screen: EmptyBasketScreen, options: basket },
    BASKET_SELECTION: { screen: BasketSelectionScreen, options: BASKET_SELECTION },
    SELECTED_FREIGHT: { screen: FreightScreen, options: FREIGHT },
    TICKET: { screen: CouponScreen, options: COUPON },
    COUPON_PROMOTION: { screen: CouponPromotionScreen, options: COUPON },
    ADDRESSES: { screen: AddressesScreen, options: ADDRESS },
    PAYMENT: { screen: Payment, isDialog: true, edges: { bottom: 'white' } },
    THANKS: {
      screen: Thanks,
      options: THANKS,
      edges: { top: getBasketTheme(brand).brandColor, bottom: 'white' },
    },
  }
}

/** Wrapped, so that the modules of these screens run only when one of them opens. */
const Payment = () => (
  <View testID="payment" style={{ flex: 1 }}>
    <PaymentModal />
    <BasketModal />
  </View>
)
const Thanks = () => <ThanksScreen />
