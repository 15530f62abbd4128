import { ActivityIndicator, type StyleProp, type TextStyle, type ViewStyle } from 'react-native'
import { BrandManager } from '../../core/brand'
import { Touchable } from '../../design_kit'
import { BrandText } from '../text/BrandText'

/** A button in the brand's colour, filled or only outlined. */
export function AccountButton({ label, isOutlined, isBusy, onPress, style }: AccountButtonProps) {
  const { primary, primary_dark, loading } = BrandManager.colors
  const ink = isOutlined ? primary : '#fff'
  const box: ViewStyle = isOutlined
    ? { borderColor: primary, backgroundColor: '#fff' }
    : { borderColor: primary_dark, backgroundColor: primary }
  return (
    <Touchable
      role="button"
      aria-label={label}
      aria-busy={isBusy}
      onPress={isBusy ? undefined : onPress}
      style={[frame, box, style]}
    >
      {isBusy ? (
        <ActivityIndicator size="small" color={isOutlined ? loading : '#fff'} />
      ) : (
        <BrandText content={label} isButton fontType="bold" style={[text, { color: ink }]} />
      )}
    </Touchable>
  )
}
type AccountButtonProps = {
  label?: string
  isOutlined?: boolean
  isBusy?: boolean
  onPress?: () => void
  style?: StyleProp<ViewStyle>
}

const frame: ViewStyle = {
  minHeight: 44,
  paddingHorizontal: 16,
  paddingVertical: 10,
  borderWidth: 1,
  borderRadius: 4,
  alignItems: 'center',
  justifyContent: 'center',
}
const text: TextStyle = { fontSize: 14, textAlign: 'center' }
