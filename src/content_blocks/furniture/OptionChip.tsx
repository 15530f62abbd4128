/*
 * Draws a bordered label with a cross beside it. It holds no state: a press on the cross calls
 * onRemove, and the chip goes when the caller stops drawing it.
 */
import { View, type ViewStyle } from 'react-native'
import { BrandManager } from '../../core/brand'
import { Svg, Text, Touchable } from '../../design_kit'

/** A chosen option, with a cross that takes it back. */
export function OptionChip({ title, onRemove }: { title: string; onRemove: () => void }) {
  const { darkGray, darkerGray } = BrandManager.colors
  return (
    <View style={[chip, { borderColor: darkerGray }]}>
      <Text size="md" color="darker">
        {title}
      </Text>
      <Touchable
        onPress={onRemove}
        accessibilityRole="button"
        accessibilityLabel={`Remover ${title}`}
        style={{ padding: 15 }}
      >
        <Svg image="icon-close" width={12} height={12} fill={darkGray} />
      </Touchable>
    </View>
  )
}

/**
 * There is no padding on the right, because the cross brings 15 of its own around its 12, a
 * pressable square of 42.
 */
const chip: ViewStyle = {
  flexDirection: 'row',
  alignItems: 'center',
  marginRight: 8,
  marginBottom: 10,
  paddingLeft: 15,
  borderWidth: 1,
  borderRadius: 4,
}
