import { useEffect, useRef, useState } from 'react'
import { View, type TextInput, type ViewStyle } from 'react-native'
import { TextField } from '../../design_kit'
import { useBffAction } from '../session/useBffAction'
import { BFF_SCREENS, QUERY_STATUS } from '../bff/vocabulary'
import { getLocale } from '../texts/getLocale'
import { Text } from '../theme/Text'
import { BrandButton } from '../views/BrandButton'
import { noteAppliedCoupon } from './noteAppliedCoupon'

/** The field for a coupon's code. It gets the focus if no coupon is applied yet. */
export function CouponInput({ isRefused, hasCoupon }: CouponInputProps) {
  const [code, setCode] = useState('')
  const [apply, { status }] = useBffAction(BFF_SCREENS.TICKET, 'APPLY_COUPON', {
    onSuccess: noteAppliedCoupon,
  })
  const field = useRef<TextInput>(null)
  const [hadCoupon, setHadCoupon] = useState(hasCoupon)
  if (hadCoupon === undefined && hasCoupon !== undefined) setHadCoupon(hasCoupon)
  useEffect(() => {
    if (hadCoupon !== false) return
    const focus = setTimeout(() => field.current?.focus(), 500)
    return () => clearTimeout(focus)
  }, [hadCoupon])

  const texts = getLocale().coupon
  const submit = () => apply({ couponId: code })
  return (
    <>
      <Text style={{ fontSize: 14 }}>{texts.title}</Text>
      <View style={row}>
        <View style={{ flex: 1 }}>
          <TextField
            ref={field}
            accessibilityLabel={texts.title}
            placeholder="Cupom"
            autoCapitalize="none"
            hint={null}
            variant={isRefused ? 'error' : 'default'}
            style={{ height: 45, color: isRefused ? '#D50000' : '#212121' }}
            onChangeText={setCode}
            onSubmitEditing={submit}
          />
        </View>
        <View style={{ width: 100 }}>
          <BrandButton
            label={texts.apply}
            disabled={!code}
            isLoading={status === QUERY_STATUS.LOADING}
            onPress={submit}
            style={{ marginBottom: 0 }}
            labelStyle={{ fontSize: 16 }}
          />
        </View>
      </View>
      {isRefused && <Text style={{ fontSize: 14, color: '#D50000' }}>{texts.error}</Text>}
    </>
  )
}
type CouponInputProps = {
  /** The session rejected the last code. */
  isRefused: boolean
  /** Undefined until the session has answered. */
  hasCoupon?: boolean
}

const row: ViewStyle = { flexDirection: 'row', columnGap: 10 }
