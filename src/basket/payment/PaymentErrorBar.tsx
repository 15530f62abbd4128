/*
 * Shows the text for an error code as a red alert, or the default text for an unknown code.
 */
import type { TextStyle } from 'react-native'
import { FadeIn } from '../../brand_views'
import { getLocale } from '../texts/getLocale'
import { Text } from '../theme/Text'

/** Says why the order could not be placed. */
export function PaymentErrorBar({ code }: { code: string }) {
  // The lookup below uses a Map because errors[code] would also find inherited names such as
  // "constructor".
  const { errors } = getLocale().payment
  return (
    <FadeIn visible rise={40}>
      <Text accessibilityRole="alert" style={bar}>
        {new Map(Object.entries(errors)).get(code) ?? errors.DEFAULT}
      </Text>
    </FadeIn>
  )
}

const bar: TextStyle = {
  paddingHorizontal: 20,
  paddingVertical: 12,
  fontSize: 14,
  lineHeight: 19,
  color: 'white',
  backgroundColor: '#d50000',
}
