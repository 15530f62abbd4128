import { Image, Pressable, type ImageStyle, type ViewStyle } from 'react-native'
import { Text } from '../../design_kit'
import type { AggregationOption } from '../../listing'

/** A choice of the toys finder; three stand in a row. */
export function ToyTile({ option, isRound, onPress }: ToyTileProps) {
  const { title, image, filtered = false } = option
  return (
    <Pressable
      accessibilityRole="button"
      aria-selected={filtered}
      onPress={onPress}
      style={[tile, isRound && round, filtered && chosen]}
    >
      {Boolean(image) && <Image source={{ uri: image }} resizeMode="contain" style={picture} />}
      <Text size="xs" color="dark" textAlign="center">
        {title}
      </Text>
    </Pressable>
  )
}
type ToyTileProps = {
  option: AggregationOption & { image?: string }
  /** The app's own look. */
  isRound: boolean
  onPress: () => void
}

const tile: ViewStyle = {
  flexGrow: 1,
  flexBasis: '30%',
  maxWidth: '32%',
  minHeight: 44,
  alignItems: 'center',
  justifyContent: 'center',
  gap: 6,
  padding: 8,
  paddingBottom: 6,
  backgroundColor: 'white',
  borderWidth: 1,
  borderBottomWidth: 3,
  borderColor: '#EEE',
}
const round: ViewStyle = { borderRadius: 4, backgroundColor: '#F8F8F8' }
const chosen: ViewStyle = { borderColor: 'black' }
const picture: ImageStyle = { width: 60, height: 60 }
