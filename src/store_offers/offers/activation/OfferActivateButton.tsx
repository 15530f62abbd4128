import { View } from 'react-native'
import { Text } from '../../../brand_views'
import { PushButton } from '../../../design_kit'
import { buttonLook, type ButtonVariant } from './buttonLooks'

/** A button that says what it does, that it is doing it, or that the offer is active. */
export function OfferActivateButton(props: OfferActivateButtonProps) {
  const {
    offerName,
    title,
    busyTitle,
    isBusy = false,
    isActivated = false,
    variant = 'default',
    onPress,
  } = props
  const look = buttonLook(variant, isActivated)
  if (isActivated)
    return (
      <View style={look.box}>
        <Text style={look.text}>desconto ativado</Text>
      </View>
    )
  const text = isBusy ? busyTitle : title
  return (
    <PushButton
      look={look}
      label={text}
      aria-label={[text, offerName].filter(Boolean).join(': ')}
      isDisabled={isBusy}
      onPress={onPress}
      style={{ opacity: isBusy ? 0.7 : 1 }}
    />
  )
}
type OfferActivateButtonProps = {
  /** What it activates, for who hears the button. */
  offerName?: string
  title: string
  busyTitle: string
  isBusy?: boolean
  isActivated?: boolean
  variant?: ButtonVariant
  onPress: () => void
}
