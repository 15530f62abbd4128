import type { NativeStackNavigationOptions } from '@react-navigation/native-stack'
import type { ViewStyle } from 'react-native'
import { Svg } from '../../design_kit'
import { osName } from '../../platform/os'
import { getIntegrationManager } from '../shell/integrationManager'
import { LoadingWrapper } from '../theme/LoadingWrapper'
import { basketNavigation } from './navigation'

/** The back arrow in the style of the phone's system. */
export const getBackArrowSource = () => (osName === 'ios' ? 'icon-chevron-left' : 'icon-arrow-left')

const BackArrow = ({ onPress }: { onPress: () => void }) => (
  <LoadingWrapper accessibilityLabel="Voltar" onPress={onPress} style={arrow}>
    <Svg image={getBackArrowSource()} width={24} height={24} fill="black" />
  </LoadingWrapper>
)
const arrow: ViewStyle = { marginLeft: 10, marginRight: 16, alignItems: 'center', justifyContent: 'center' }

const titled = (title: string, onPress: () => void): NativeStackNavigationOptions => ({
  headerShown: true,
  title,
  headerTintColor: 'black',
  headerStyle: { backgroundColor: '#f1f1f1' },
  headerShadowVisible: false,
  headerBackVisible: false,
  headerLeft: () => <BackArrow onPress={onPress} />,
})
const closeBasket = () => getIntegrationManager().getNativeNavigation().closeShellContainer()

/** The first screen has nothing to go back to, so its arrow closes the basket. */
function goBack() {
  if (!basketNavigation.back()) closeBasket()
}

/** The headers of the basket's screens. On an iPhone the shell draws that of the basket itself. */
export const navigationOptions = {
  COUPON: titled('aplicar cupom', goBack),
  ADDRESS: titled('todos endereços', goBack),
  FREIGHT: titled('endereço e entrega', goBack),
  BASKET_SELECTION: titled('minhas cestas', goBack),
  THANKS: { headerShown: false },
  DEFAULT: osName === 'ios' ? { headerShown: false } : titled('cesta', closeBasket),
} satisfies Record<string, NativeStackNavigationOptions>
