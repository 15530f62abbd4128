/*
 * Draws a heart button whose icon, colour and spoken label all follow favoriteActive. It keeps no
 * state of its own, so a press changes nothing until the owner passes a new value.
 */
import type { StyleProp, ViewStyle } from 'react-native'
import { Svg } from '../../icons/Svg'
import { Touchable } from '../../primitives/Touchable'
import type { CardProps } from '../ProductCardProps'

/** The heart of a saved or unsaved product. Its owner turns it after a press. */
export function FavoriteHeart({ favoriteActive, favoriteOnPress, style }: FavoriteHeartProps) {
  // Names what a press will do, not the present state: an active heart reads "Desfavoritar", and
  // the hint reuses the word in lower case.
  const action = favoriteActive ? 'Desfavoritar' : 'Favoritar'
  const heart = favoriteActive
    ? { image: 'icon-heart-full', fill: 'primary' }
    : { image: 'icon-heart', fill: '#999' }
  // hitSlop widens the touch area on three sides but not on the left, where TopRow places the
  // discount stamp.
  return (
    <Touchable
      feedback={false}
      onPress={favoriteOnPress}
      style={style}
      hitSlop={{ top: 8, right: 8, bottom: 4 }}
      accessibilityLabel={action}
      accessibilityHint={`Pressione para ${action.toLowerCase()} este produto`}
    >
      <Svg {...heart} width={25} height={25} />
    </Touchable>
  )
}
type FavoriteHeartProps = Pick<CardProps, 'favoriteActive' | 'favoriteOnPress'> & {
  style?: StyleProp<ViewStyle>
}
