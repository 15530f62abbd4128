import type { ReactNode } from 'react'
import { useWindowDimensions, View, type StyleProp, type ViewStyle } from 'react-native'
import { Touchable } from '../../design_kit'
import { raised } from '../../platform/raised'
import type { CustomerCluster } from '../store/records'

/** Two tiles fill a row. */
const useTileSide = () => useWindowDimensions().width / 2 - 22.5

/** The square tile of a profile. A tap selects or deselects it. */
export function ProfileTile({ name, isSaved, onPress, style, children }: ProfileTileProps) {
  const side = useTileSide()
  return (
    <Touchable
      onPress={onPress}
      accessibilityLabel={name}
      aria-selected={isSaved}
      style={[tile, { width: side, height: side }, style]}
    >
      {children}
    </Touchable>
  )
}
export type ProfileChoiceProps = Pick<CustomerCluster, 'name' | 'image' | 'isSaved'> & { onPress: () => void }
type ProfileTileProps = ProfileChoiceProps & { style?: StyleProp<ViewStyle>; children: ReactNode }

/** Fills the last row when the number of tiles is odd. */
export function NoTile() {
  const side = useTileSide()
  return <View style={{ width: side, height: side, margin: 7.5 }} />
}

const tile: ViewStyle = { margin: 7.5, borderRadius: 3, ...raised(2) }
