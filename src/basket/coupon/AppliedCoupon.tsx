import { View, type TextStyle, type ViewStyle } from 'react-native'
import { FadeIn } from '../../brand_views'
import { useBffAction } from '../session/useBffAction'
import { BFF_SCREENS, QUERY_STATUS } from '../bff/vocabulary'
import { getLocale } from '../texts/getLocale'
import { LoadingWrapper } from '../theme/LoadingWrapper'
import { Text } from '../theme/Text'
import { toMoney } from '../theme/toMoney'
import { benefitLabel, type AppliedCouponPayload } from './couponBenefit'
import { noteAppliedCoupon } from './noteAppliedCoupon'

/** The applied coupon, its benefits, and a button to remove it. */
export function AppliedCoupon({ couponId, couponBenefits = [] }: AppliedCouponPayload) {
  const [remove, { status }] = useBffAction(BFF_SCREENS.TICKET, 'REMOVE_COUPON', {
    onSuccess: noteAppliedCoupon,
  })
  const texts = getLocale().coupon
  return (
    <FadeIn visible duration={600} style={card}>
      <View style={{ flex: 1, gap: 4 }}>
        <Text style={{ fontWeight: 'bold', color: '#333' }}>{couponId}</Text>
        {couponBenefits.map((benefit, place) => (
          <Text key={place} style={small}>{`${benefitLabel(benefit)} - ${toMoney(benefit.value ?? 0)}`}</Text>
        ))}
        {!couponBenefits.length && <Text style={small}>Cupom inválido para esta compra.</Text>}
      </View>
      <LoadingWrapper
        isLoading={status === QUERY_STATUS.LOADING}
        onPress={() => remove({ couponId })}
        style={button}
      >
        <Text style={[small, { color: '#D50000' }]}>{texts.remove}</Text>
      </LoadingWrapper>
    </FadeIn>
  )
}

const card: ViewStyle = {
  flexDirection: 'row',
  alignItems: 'center',
  padding: 12,
  borderRadius: 4,
  backgroundColor: 'white',
}
const small: TextStyle = { fontSize: 14, lineHeight: 19 }
const button: ViewStyle = { minHeight: 44, justifyContent: 'center', paddingHorizontal: 8 }
