import { View, type TextStyle, type ViewStyle } from 'react-native'
import { Text } from '../../brand_views'
import { BrandManager } from '../../core/brand'
import { SlidingLayer, Touchable } from '../../design_kit'
import { raised } from '../../platform/raised'
import { windowInsets } from '../../platform/windowInsets'

/** A list of choices along the lower edge. `onSelect` gets the place of the one pressed, or -1 when none was. */
export function OrderActionSheet({ visible, title, options, itemIndex, onSelect }: OrderActionSheetProps) {
  const { font, colors } = BrandManager
  const dismiss = () => onSelect({ index: -1 })
  return (
    <SlidingLayer
      aria-label={title}
      visible={visible}
      backdropOpacity={0.4}
      onBack={dismiss}
      onBackdropPress={dismiss}
      style={alongTheEdge}
    >
      <View style={[sheet, { paddingBottom: windowInsets().bottom }]}>
        <Text style={[heading, { fontSize: font.size.md }]}>{title}</Text>
        {options.map((label, index) => (
          <Touchable key={label} accessibilityRole="button" style={row} onPress={() => onSelect({ index })}>
            <Text
              style={[
                option,
                { fontSize: font.size.lg, color: index === itemIndex ? colors.primary : 'black' },
              ]}
            >
              {label}
            </Text>
          </Touchable>
        ))}
      </View>
    </SlidingLayer>
  )
}
type OrderActionSheetProps = {
  visible: boolean
  title: string
  options: readonly string[]
  itemIndex: number
  onSelect: (choice: { index: number }) => void
}

const alongTheEdge: ViewStyle = { justifyContent: 'flex-end', padding: 0 }
const sheet: ViewStyle = { backgroundColor: 'white', paddingHorizontal: 20, paddingTop: 20, ...raised(10) }
const heading: TextStyle = { color: '#757575' }
const row: ViewStyle = { height: 70, justifyContent: 'center' }
const option: TextStyle = { fontWeight: 'bold' }
