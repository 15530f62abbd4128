import { View } from 'react-native'
import { Text } from '../../../brand_views'
import { Touchable } from '../../../design_kit'
import { buttonLook, type ButtonVariant } from './buttonLooks'

/** A button that says what it does, that it is doing it, or that the offer is active. */
export function OfferActivateButton(props: OfferActivateButtonProps) {
  const { title, busyTitle, isBusy = false, isActivated = false, variant = 'default', onPress } = props
  const { box, text } = buttonLook(variant, isActivated)
  if (isActivated)
    return (
      <View style={box}>
        <Text style={text}>desconto ativado</Text>
      </View>
    )
  return (
    <Touchable
      aria-disabled={isBusy}
      onPress={isBusy ? undefined : onPress}
      style={[box, { opacity: isBusy ? 0.7 : 1 }]}
    >
      <Text style={text}>{isBusy ? busyTitle : title}</Text>
    </Touchable>
  )
}
type OfferActivateButtonProps = {
  title: string
  busyTitle: string
  isBusy?: boolean
  isActivated?: boolean
  variant?: ButtonVariant
  onPress: () => void
}
