/*
 * Draws a cross in a pressable area labelled "Fechar" and passes the press to `onCloseModal`. It
 * holds no state, so the dialog stays open until its owner hides it.
 */
import type { ViewStyle } from 'react-native'
import { Svg } from '../../../design_kit'
import { osName } from '../../../platform/os'
import { LoadingWrapper } from '../../theme/LoadingWrapper'

/** Closes a dialog that fills the screen. */
export const ModalCloseButton = ({
  onCloseModal,
  top = osName === 'ios' ? 0 : 5,
  color = '#000',
}: ModalCloseButtonProps) => (
  <LoadingWrapper accessibilityLabel="Fechar" onPress={onCloseModal} style={[button, { marginTop: top }]}>
    <Svg image="icon-close" width={24} height={24} fill={color} />
  </LoadingWrapper>
)
type ModalCloseButtonProps = { onCloseModal: () => void; top?: number; color?: string }

/**
 * The padding of 12 around the 24-point icon makes an area of 48 by 48 points to press.
 */
const button: ViewStyle = { alignSelf: 'flex-end', padding: 12 }
