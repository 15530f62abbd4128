/*
 * Shows the text that belongs to the code of a warning, with an exclamation mark in front if its
 * type is "WARNING".
 */
import { View, type ViewStyle } from 'react-native'
import { getLocale } from '../../texts/getLocale'
import { Text } from '../../theme/Text'
import type { SelectionWarning } from './mapBasketSelection'

/** A warning about a basket. */
export function BasketWarning({ payload: { type, code = '' } = {} }: SelectionWarning) {
  // The texts are searched by their own keys, because the code comes from the back end and may be
  // one that they lack. The box then shows no text, and nothing throws. A missing payload or code
  // ends the same way.
  const { warnings } = getLocale().basketSelection
  return (
    <View style={box}>
      {type === 'WARNING' && <WarningIcon />}
      <Text style={{ flex: 1, fontSize: 12 }}>
        {Object.entries(warnings).find(([key]) => key === code)?.[1]}
      </Text>
    </View>
  )
}

const WarningIcon = () => (
  <View aria-hidden style={sign}>
    <Text style={{ fontSize: 16, fontWeight: 'bold', color: 'white' }}>!</Text>
  </View>
)

const box: ViewStyle = {
  flexDirection: 'row',
  alignItems: 'center',
  marginBottom: 10,
  borderRadius: 4,
  overflow: 'hidden',
  backgroundColor: '#fff8e1',
}
const sign: ViewStyle = {
  alignSelf: 'stretch',
  width: 28,
  minHeight: 40,
  marginRight: 10,
  alignItems: 'center',
  justifyContent: 'center',
  backgroundColor: '#f5b301',
}
