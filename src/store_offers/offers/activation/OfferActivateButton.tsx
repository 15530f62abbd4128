/*
 * Draws an offer's activation button from its props alone and keeps no state. An active offer
 * becomes a plain box that can't be pressed, whether or not it is busy.
 */
import { View } from 'react-native'
import { Text } from '../../../brand_views'
import { PushButton } from '../../../design_kit'
import { buttonLook, type ButtonVariant } from './buttonLooks'

/** The button for an offer that can be activated, is being activated, or is active. */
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
  // The text also begins the label for screen readers: 'ativar desconto' and the name 'Café' give
  // 'ativar desconto: Café'. Without a name, the text stands alone.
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
  /** The offer's name, for screen readers. */
  offerName?: string
  title: string
  busyTitle: string
  isBusy?: boolean
  isActivated?: boolean
  variant?: ButtonVariant
  onPress: () => void
}
