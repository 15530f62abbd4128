import type { ViewStyle } from 'react-native'
import { Svg, Text, View } from '../../design_kit'
import type { Review } from '../store/entities/reviewRecord'
import { useFeature } from '../store/pageHooks'

/** Marks reviewers who bought the product. */
export function VerifiedSeal({ review }: { review: Review }) {
  const isOn = useFeature('verifiedPurchaser')
  if (!isOn || !review.BadgesOrder?.includes('VerifiedPurchaser')) return null
  return (
    <View inline style={pill}>
      <Svg image="icon-check" fill="#40cd28" width={13} height={13} title="compra verificada" />
      <Text size="xxs">comprei e avaliei</Text>
    </View>
  )
}

const pill: ViewStyle = {
  alignItems: 'center',
  alignSelf: 'flex-start',
  gap: 5,
  paddingVertical: 3,
  paddingHorizontal: 8,
  borderRadius: 20,
  backgroundColor: '#f1f1f1',
}
