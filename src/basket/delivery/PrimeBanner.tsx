import { View, type TextStyle, type ViewStyle } from 'react-native'
import { isPrimeTrialEligible } from '../store/summarySelectors'
import { useBasketState } from '../store/useBasketState'
import { getLocale } from '../texts/getLocale'
import { LoadingWrapper } from '../theme/LoadingWrapper'
import { Text } from '../theme/Text'
import { PrimeMark } from '../views/lines/PrimeMark'

/** Offers the subscription with free delivery, if the brand has one. */
export function PrimeBanner({ onAdd }: { onAdd: () => void }) {
  const state = useBasketState()
  const { prime, primeTrial, whatIsPrime } = getLocale()
  const offer = isPrimeTrialEligible(state) ? primeTrial : prime
  if (!offer) return null
  return (
    <LoadingWrapper onPress={onAdd} style={card}>
      <PrimeMark />
      <View style={{ flex: 1 }}>
        <Text style={words}>{offer}</Text>
        <Text style={[words, link]}>{whatIsPrime}</Text>
      </View>
    </LoadingWrapper>
  )
}

const card: ViewStyle = {
  flexDirection: 'row',
  alignItems: 'center',
  columnGap: 12,
  marginTop: 16,
  padding: 16,
  borderRadius: 4,
  backgroundColor: 'white',
}
const words: TextStyle = { fontSize: 14 }
const link: TextStyle = { marginTop: 4, textDecorationLine: 'underline' }
