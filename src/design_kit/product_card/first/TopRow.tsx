/*
 * Builds the strip above the card as a row packed to the right, where each item appears only if
 * the card has its data. The countdown also needs the horizontal variant, and the discount needs
 * stock. The sponsored mark and the countdown push the rest to the right by taking up the free
 * room on the left.
 */
import { View, type ViewStyle } from 'react-native'
import { Timer } from '../../countdown/Timer'
import { Svg } from '../../icons/Svg'
import { Text } from '../../primitives/Text'
import { Touchable } from '../../primitives/Touchable'
import { Badge } from '../../text/Badge'
import { useTheme } from '../../theme/theme'
import { FavoriteHeart } from '../parts/FavoriteHeart'
import type { CardProps } from '../ProductCardProps'

/** Above the card: the sponsored mark, a countdown, the discount and the heart. */
export function TopRow(card: CardProps) {
  const { variant, size, showAdsStamp, timer, stampDiscount, inStock, url, favorite } = card
  const isWide = variant === 'horizontal'
  // Boolean() matters for a discount of 0: a bare 0 would be rendered as a child, and React Native
  // fails on text outside a Text. A discount of 15 gives the stamp "15%".
  return (
    <View
      style={[
        row,
        isWide && { width: size === 'md' ? '60%' : '66%' },
        { marginBottom: gaps[variant ?? 'default'] },
      ]}
    >
      {showAdsStamp && <AdsStamp />}
      {timer && isWide && (
        <View style={countdown}>
          <Timer timeLeft={timer} />
        </View>
      )}
      {Boolean(stampDiscount) && inStock && <DiscountStamp rate={`${stampDiscount}%`} url={url} />}
      {favorite && <FavoriteHeart {...card} style={[heart, !isWide && { marginRight: -5 }]} />}
    </View>
  )
}

/** A press leads to the product, where the card has its address. */
function DiscountStamp({ rate, url }: { rate: string; url?: string }) {
  const stamp = (
    <Badge variant="stamp" arrow>
      {rate}
    </Badge>
  )
  // Without an address the badge is returned bare, so it doesn't pose as something to press.
  return url ? <Touchable href={url}>{stamp}</Touchable> : stamp
}

/**
 * flexGrow on the outer View takes the row's spare width, while alignItems keeps the grey label
 * only as wide as its words.
 */
function AdsStamp() {
  const { color, brand } = useTheme()
  return (
    <View style={{ flexGrow: 1, height: '100%', alignItems: 'flex-start' }}>
      <View style={sponsored}>
        <Svg image="icon-info" width={12} height={12} fill={color.grey.dark[brand]} />
        <Text size="xxs" spacingLeft="xxs">
          patrocinado
        </Text>
      </View>
    </View>
  )
}

/**
 * Keyed by variant, with default for a card that names none. A new variant needs an entry here, or
 * its row loses the bottom margin.
 */
const gaps = { default: 3, shelf: 3, vertical: 0, horizontal: 10 }
const row: ViewStyle = {
  height: 25,
  width: '100%',
  flexDirection: 'row',
  alignSelf: 'flex-end',
  alignItems: 'center',
  justifyContent: 'flex-end',
}
/**
 * The automatic right margin absorbs the free width and so holds the countdown at the left of a
 * row that is otherwise packed to the right.
 */
const countdown: ViewStyle = {
  backgroundColor: '#ff3344',
  paddingHorizontal: 5,
  marginLeft: '3%',
  marginRight: 'auto',
}
/**
 * Outside the horizontal variant TopRow adds a right margin of -5, which offsets most of the
 * padding and brings the heart nearer the edge.
 */
const heart: ViewStyle = { marginLeft: 5, paddingTop: 4, paddingHorizontal: 4, zIndex: 1 }
const sponsored: ViewStyle = {
  flexDirection: 'row',
  alignItems: 'center',
  height: 22,
  marginBottom: 3,
  paddingHorizontal: 10,
  borderRadius: 4,
  backgroundColor: '#EBEBEB',
}
