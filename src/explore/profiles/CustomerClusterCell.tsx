import { useEffect, useState } from 'react'
import { Animated, Image, useWindowDimensions, type ViewStyle } from 'react-native'
import { Touchable } from '../../design_kit'
import { motion } from '../../platform/motion'
import { raised } from '../../platform/raised'
import { exploreColors } from '../exploreColors'
import check from '../pictures/check.png'
import type { CustomerCluster } from '../store/records'
import { useTileSide } from './CustomerClusterTile'

/** A profile of the list feed, with a picture that is published with it. */
export function CustomerClusterCell({ name, image, isSaved = false, onPress }: CustomerClusterCellProps) {
  const side = useTileSide()
  const signSide = useWindowDimensions().width / 6
  const [opacity] = useState(() => new Animated.Value(isSaved ? 1 : 0))
  useEffect(() => {
    const duration = isSaved ? 300 : 150
    Animated.timing(opacity, { toValue: isSaved ? 1 : 0, duration, ...motion }).start()
  }, [opacity, isSaved])
  return (
    <Touchable
      onPress={onPress}
      accessibilityLabel={name}
      accessibilityState={{ selected: isSaved }}
      style={[tile, { width: side, height: side, backgroundColor: isSaved ? exploreColors.yellow : 'white' }]}
    >
      <Image source={{ uri: image }} resizeMode="contain" style={{ flex: 1, margin: 15 }} />
      <Animated.Image source={check} style={[sign, { width: signSide, height: signSide, opacity }]} />
    </Touchable>
  )
}
type CustomerClusterCellProps = Pick<CustomerCluster, 'name' | 'image' | 'isSaved'> & { onPress: () => void }

const tile: ViewStyle = { margin: 7.5, borderRadius: 3, ...raised(2) }
const sign = { position: 'absolute', top: 0, right: 0 } as const
