import { ActivityIndicator, type StyleProp, type TextStyle, type ViewStyle } from 'react-native'
import { BrandManager } from '../../core/brand'
import { Svg, Touchable } from '../../design_kit'
import { BrandText } from '../text/BrandText'
import { plainText } from '../text/brandMarks'

/** A button in the brand's colour, filled or only outlined. */
export function AccountButton(props: AccountButtonProps) {
  const { label, isOutlined, isBusy, isDisabled, icon, onPress, style } = props
  const { primary, primary_dark, loading } = BrandManager.colors
  const ink = isOutlined ? primary : '#fff'
  const box: ViewStyle = isOutlined
    ? { borderColor: primary, backgroundColor: '#fff' }
    : { borderColor: primary_dark, backgroundColor: primary }
  const grey: ViewStyle = { borderColor: '#ababab', backgroundColor: '#cdcdcd' }
  return (
    <Touchable
      role="button"
      aria-label={plainText(label, BrandManager.brand)}
      aria-busy={isBusy}
      aria-disabled={isDisabled}
      onPress={isBusy || isDisabled ? undefined : onPress}
      style={[frame, isDisabled ? grey : box, style]}
    >
      {isBusy ? (
        <ActivityIndicator size="small" color={isOutlined ? loading : '#fff'} />
      ) : (
        <>
          {icon && <Svg image={icon} width={20} height={20} fill={ink} />}
          <BrandText content={label} isButton fontType="bold" style={[text, { color: ink }]} />
        </>
      )}
    </Touchable>
  )
}
type AccountButtonProps = {
  label?: string
  isOutlined?: boolean
  isBusy?: boolean
  isDisabled?: boolean
  icon?: string
  onPress?: () => void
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
  alignItems: 'center',
  justifyContent: 'center',
}
const text: TextStyle = { flexShrink: 1, fontSize: 14, textAlign: 'center' }
