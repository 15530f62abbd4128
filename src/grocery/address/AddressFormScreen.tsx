import { View } from 'react-native'
import { StatusBar } from '../../platform/StatusBar'
import { groceryNavigation } from '../navigation'
import { Toolbar } from '../ui/Toolbar'
import { AddressForm } from './AddressForm'

/** The address form as a screen of its own. */
export const AddressFormScreen = () => (
  <View style={{ flex: 1, backgroundColor: 'white' }}>
    <StatusBar backgroundColor="white" barStyle="dark-content" />
    <Toolbar title="Endereço" noMargin />
    <AddressForm onSave={() => void groceryNavigation.back()} />
  </View>
)
