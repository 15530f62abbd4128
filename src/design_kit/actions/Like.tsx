/*
 * Draws a vote button from a single icon, turned upside down for a dislike and coloured by the
 * brand when active. It keeps no state: the count and the vote come from the caller.
 */
import { Svg } from '../icons/Svg'
import { Text } from '../primitives/Text'
import { Touchable } from '../primitives/Touchable'
import { View } from '../primitives/View'
import { useTheme } from '../theme/theme'

/** A thumb up or down with its number of votes. */
export function Like({ active, dislike, quantity = -1, width = 24, height = 26, onPress }: LikeProps) {
  const { color, brand } = useTheme()
  // Zero votes show as "(0)"; a negative number, the default, gives an empty text that hides the
  // count and is trimmed off the spoken label.
  const count = quantity >= 0 ? `(${quantity})` : ''
  return (
    <Touchable
      aria-label={`${dislike ? 'Não curtir' : 'Curtir'} ${count}`.trim()}
      aria-selected={Boolean(active)}
      hitSlop={around}
      onPress={onPress}
    >
      <View inline style={{ alignItems: 'center' }}>
        <Svg
          image="icon-like"
          rotate={dislike ? 180 : undefined}
          width={width}
          height={height}
          fill={active ? color.primary[brand] : '#666'}
        />
        {count !== '' && <Text style={{ fontSize: 14, paddingLeft: 5 }}>{count}</Text>}
      </View>
    </Touchable>
  )
}
/**
 * Widens the pressable area beyond the drawing: an icon 26 high reacts over 7 + 26 + 7 = 40.
 */
const around = { top: 7, bottom: 7, left: 8 }

type LikeProps = {
  /** Whether the customer's own vote is on this button. */
  active?: boolean
  dislike?: boolean
  quantity?: number
  width?: number
  height?: number
  onPress?: () => void
}
