/*
 * Stacks blocks in a modal, each drawn by SheetBlock, and can end with a button that calls the
 * same onHide as closing the modal. Blocks are keyed by position, which suits lists whose order
 * stays fixed.
 */
import type { ViewStyle } from 'react-native'
import { Button, Modal, View } from '../../../design_kit'
import type { DialogProps } from '../dialogs'
import { SheetBlock, type Block } from './SheetBlock'

/** A dialog that explains something, and may wait for "Ok, entendi". */
export const InfoSheet = ({ show, onHide, blocks, isAnswered = false }: InfoSheetProps) => (
  <Modal visible={show} onHide={onHide}>
    <View style={parts}>
      {blocks.map((block, place) => (
        <SheetBlock key={place} block={block} />
      ))}
      {isAnswered && <Button value="Ok, entendi" fullWidth onPress={onHide} />}
    </View>
  </Modal>
)
type InfoSheetProps = Pick<DialogProps, 'show' | 'onHide'> & {
  blocks: readonly Block[]
  isAnswered?: boolean
}

const parts: ViewStyle = { gap: 15, paddingHorizontal: 5 }
