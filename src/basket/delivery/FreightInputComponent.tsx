import { useEffect, type ComponentProps } from 'react'
import { View, type TextStyle, type ViewStyle } from 'react-native'
import { Text } from '../theme/Text'
import { CepInputField } from './CepInputField'
import { trackPage } from './trackPage'

/** Shows the delivery options for any postal code that the customer types. */
export function FreightInputComponent(props: ComponentProps<typeof CepInputField>) {
  useEffect(() => trackPage('Cep'), [])
  return (
    <View style={block}>
      <Text style={title}>deseja simular o frete para um cep diferente?</Text>
      <CepInputField {...props} />
    </View>
  )
}

const block: ViewStyle = { paddingHorizontal: 16, paddingTop: 20, paddingBottom: 8 }
const title: TextStyle = { fontSize: 14, color: '#333333' }
