import type { ViewStyle } from 'react-native'
import { Label, Text, Touchable, useTheme, View } from '../../../design_kit'

/** The attributes of a makeup product that reviewers can select. */
export function AttributeChips({ attributes, ticked, onPress }: AttributeChipsProps) {
  const { color, brand } = useTheme()
  const ink = color.primary[brand]
  return (
    <View>
      <Label>Selecione as características do produto</Label>
      <View inline style={chips}>
        {/* Keyed by position, as two categories may have the same attribute. */}
        {attributes.map(({ key, name }, place) => (
          <Touchable
            key={place}
            accessibilityRole="checkbox"
            aria-checked={Boolean(ticked[key])}
            onPress={() => onPress(key)}
          >
            <View style={[chip, ticked[key] ? { backgroundColor: ink, borderColor: ink } : undefined]}>
              <Text size="xs" style={{ color: ticked[key] ? 'white' : ink }}>
                {name}
              </Text>
            </View>
          </Touchable>
        ))}
      </View>
    </View>
  )
}
type AttributeChipsProps = {
  attributes: readonly { readonly key: string; readonly name: string }[]
  ticked: Readonly<Record<string, boolean>>
  onPress: (key: string) => void
}

const chips: ViewStyle = { flexWrap: 'wrap', gap: 8 }
const chip: ViewStyle = {
  paddingVertical: 8,
  paddingHorizontal: 12,
  borderWidth: 1,
  borderColor: '#ccc',
  borderRadius: 20,
}
