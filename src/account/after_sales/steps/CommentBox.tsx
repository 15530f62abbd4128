/*
 * Shows a button that opens a comment input and, once it is open, removes it. Whether the input
 * shows and what it contains both live in the store, so the component only dispatches and renders.
 * Each turn also replays a bounce on the block, which wraps the input and the button together.
 */
import { Animated, TextInput, View, type TextStyle, type ViewStyle } from 'react-native'
import { useDispatch } from 'react-redux'
import { brandFont } from '../../../brand_views'
import { BrandManager } from '../../../core/brand'
import { Svg, Touchable } from '../../../design_kit'
import { growing } from '../../../platform/growing'
import { BrandText } from '../../text/BrandText'
import { closeTextInputComment, commentHandleText, openTextInputComment } from '../afterSalesSlice'
import { useAfterSales } from '../useAfterSales'
import { FormCard } from './FormCard'
import { Step } from './Step'
import { usePop } from './usePop'

/** Lets the customer add a comment, and remove it again. */
export function CommentBox({ onFocus }: { onFocus: () => void }) {
  const { record, comment, button } = useAfterSales()
  const dispatch = useDispatch()
  const { pop, style } = usePop()
  // One handler serves both directions, because it picks the action from the state of the current
  // render. The bounce follows the dispatch, so it plays over the block in its new form.
  function turn() {
    dispatch(comment.showTextInput ? closeTextInputComment() : openTextInputComment())
    pop()
  }
  // The animated style belongs on this outer view: it stays mounted when the card comes and goes,
  // so the spring isn't cut off.
  return (
    <Animated.View style={[block, style]}>
      {comment.showTextInput && (
        <FormCard>
          <Step title={record.commentLabel}>
            <TextInput
              multiline
              aria-label={record.commentLabel}
              value={comment.textComment ?? ''}
              readOnly={button.loading}
              onChangeText={(text) => dispatch(commentHandleText(text))}
              onFocus={onFocus}
              placeholder={record.commentTitle}
              placeholderTextColor="#666"
              selectionColor={BrandManager.colors.primary}
              allowFontScaling={false}
              style={[input, growing, brandFont()]}
            />
          </Step>
        </FormCard>
      )}
      <CommentButton isWriting={comment.showTextInput} onPress={turn} />
    </Animated.View>
  )
}

/**
 * The label and the icon both follow `isWriting`, so they change together to match what the next
 * press does.
 */
function CommentButton({ isWriting, onPress }: { isWriting: boolean; onPress: () => void }) {
  const label = isWriting ? 'Excluir comentário' : 'Escrever comentário'
  return (
    <Touchable onPress={onPress} style={[button, { backgroundColor: BrandManager.colors.primary }]}>
      <BrandText content={label} isButton fontType="bold" style={words} />
      <View>
        <Svg image={isWriting ? 'icon-trash' : 'icon-plus'} width={18} height={18} fill="#fff" />
      </View>
    </Touchable>
  )
}

const block: ViewStyle = { gap: 8 }
/**
 * The minimum of 96 less 24 of padding leaves 72, room for three lines of 20. Android would
 * otherwise centre short text vertically, hence `textAlignVertical`.
 */
const input: TextStyle = {
  minHeight: 96,
  padding: 12,
  fontSize: 14,
  lineHeight: 20,
  color: '#333',
  textAlignVertical: 'top',
  backgroundColor: '#f4f4f4',
}
const button: ViewStyle = {
  flexDirection: 'row',
  alignItems: 'center',
  justifyContent: 'space-between',
  minHeight: 44,
  paddingHorizontal: 16,
  borderRadius: 4,
}
const words: TextStyle = { fontSize: 14, color: '#fff' }
