import type { StyleProp, TextStyle, ViewStyle } from 'react-native'
import { BrandManager } from '../../core/brand'
import { PushButton, Svg } from '../../design_kit'
import { ButtonText } from '../text/BrandText'
import { plainText } from '../text/brandMarks'

/** A button in the brand's colour, filled or only outlined. */
export function AccountButton(props: AccountButtonProps) {
  const { label, about, isOutlined, isBusy, isDisabled, icon, onPress, style } = props
  const { primary, primary_dark, loading } = BrandManager.colors
  const ink = isOutlined ? primary : '#fff'
  const face: ViewStyle = isOutlined
    ? { borderColor: primary, backgroundColor: '#fff' }
    : { borderColor: primary_dark, backgroundColor: primary }
  return (
    <PushButton
      look={{
        Text: ButtonText,
        box: [frame, isDisabled ? grey : face],
        text: [text, { color: ink }],
        spinner: isOutlined ? loading : '#fff',
      }}
      label={label}
      before={icon && <Svg image={icon} width={20} height={20} fill={ink} />}
      aria-label={plainText(label, BrandManager.brand)}
      accessibilityHint={about}
      isBusy={isBusy}
      isDisabled={isDisabled}
      onPress={onPress}
      style={style}
    />
  )
}
type AccountButtonProps = {
  label?: string
  /** Tells buttons with the same label apart, for screen readers. */
  about?: string
  isOutlined?: boolean
  isBusy?: boolean
  isDisabled?: boolean
  icon?: string
  /** May return a promise. */
  onPress?: () => unknown
  style?: StyleProp<ViewStyle>
}

const frame: ViewStyle = {
  flexDirection: 'row',
  gap: 8,
  minHeight: 44,
  paddingHorizontal: 16,
  paddingVertical: 10,
  borderWidth: 1,
  borderRadius: 4,
}
const grey: ViewStyle = { borderColor: '#ababab', backgroundColor: '#cdcdcd' }
const text: TextStyle = { flexShrink: 1, fontSize: 14, textAlign: 'center' }
