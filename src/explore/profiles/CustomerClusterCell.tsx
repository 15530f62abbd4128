import { useEffect, useState } from 'react'
import { Animated, Image, useWindowDimensions } from 'react-native'
import { motion } from '../../platform/motion'
import { exploreColors } from '../exploreColors'
import check from '../pictures/check.png'
import { ProfileTile, type ProfileChoiceProps } from './ProfileTile'

/** A profile of the list feed, with a picture that is published with it. */
export function CustomerClusterCell({ name, image, isSaved = false, onPress }: ProfileChoiceProps) {
  const signSide = useWindowDimensions().width / 6
  const [opacity] = useState(() => new Animated.Value(isSaved ? 1 : 0))
  useEffect(() => {
    const duration = isSaved ? 300 : 150
    Animated.timing(opacity, { toValue: isSaved ? 1 : 0, duration, ...motion }).start()
  }, [opacity, isSaved])
  return (
    <ProfileTile
      name={name}
      isSaved={isSaved}
      onPress={onPress}
      style={{ backgroundColor: isSaved ? exploreColors.yellow : 'white' }}
    >
      <Image source={{ uri: image }} resizeMode="contain" style={{ flex: 1, margin: 15 }} />
      <Animated.Image source={check} style={[sign, { width: signSide, height: signSide, opacity }]} />
    </ProfileTile>
  )
}

const sign = { position: 'absolute', top: 0, right: 0 } as const
