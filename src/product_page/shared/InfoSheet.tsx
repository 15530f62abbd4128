import type { ReactNode } from 'react'
import type { ViewStyle } from 'react-native'
import { Button, Modal, View } from '../../design_kit'
import type { DialogProps } from './DialogProps'

/** A dialog that explains something. With `isAnswered`, it has a button "Ok, entendi" that closes it. */
export const InfoSheet = ({ show, onHide, name, isAnswered = false, children }: InfoSheetProps) => (
  <Modal aria-label={name} visible={show} onHide={onHide}>
    <View style={parts}>
      {children}
      {isAnswered && <Button value="Ok, entendi" fullWidth onPress={onHide} />}
    </View>
  </Modal>
)
type InfoSheetProps = Pick<DialogProps, 'show' | 'onHide'> & {
  /** The dialog's name for screen readers. */
  name: string
  isAnswered?: boolean
  children: ReactNode
}

const parts: ViewStyle = { gap: 15, paddingHorizontal: 5 }
