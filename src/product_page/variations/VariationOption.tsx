import type { TextStyle, ViewStyle } from 'react-native'
import { Image, Svg, Text, Touchable, View } from '../../design_kit'
import { capitalize } from '../../offers'

/** The button for one value. A value that nobody sells is dimmed and struck through. */
export function VariationOption(props: VariationOptionProps) {
  const { type, value, picture, isSelected, isUnavailable, onPress } = props
  const isColour = type === 'Cor'
  const ink = isSelected ? chosen : undefined
  return (
    <View style={[frame, { borderColor: ink ?? '#ccc' }, isUnavailable && { opacity: 0.4 }]}>
      <Touchable
        accessibilityRole="radio"
        accessibilityLabel={`${type} ${value}${isUnavailable ? ', indisponível' : ''}`}
        aria-checked={isSelected}
        onPress={onPress}
        style={[area, { borderColor: ink ?? '#fff' }]}
      >
        {isColour && <Swatch src={picture} />}
        <Text numberOfLines={1} style={[label, { color: ink ?? '#666' }, isColour && colourName]}>
          {isColour ? capitalize(value) : value}
        </Text>
      </Touchable>
      {isUnavailable && <View style={[strike, { backgroundColor: isSelected ? '#f00' : '#ccc' }]} />}
    </View>
  )
}
type VariationOptionProps = {
  type: string
  value: string
  /** The product in this colour. */
  picture?: string | null
  isSelected: boolean
  isUnavailable: boolean
  onPress: () => void
}

const Swatch = ({ src }: { src?: string | null }) =>
  src ? (
    <Image src={src} width={45} height={45} />
  ) : (
    <Svg image="icon-image-unavailable" width={45} height={45} fill="#999" />
  )

const chosen = '#ff6914'
const frame: ViewStyle = {
  alignItems: 'center',
  justifyContent: 'center',
  borderWidth: 1,
  borderRadius: 4,
  overflow: 'hidden',
}
const area: ViewStyle = { minWidth: 40, padding: 10, alignItems: 'center', borderBottomWidth: 4 }
const label: TextStyle = { maxWidth: 60, textAlign: 'center' }
const colourName: TextStyle = { marginTop: 5, fontSize: 11 }
const strike: ViewStyle = {
  position: 'absolute',
  width: '200%',
  height: 1,
  transform: [{ rotate: '44deg' }],
  pointerEvents: 'none',
}
