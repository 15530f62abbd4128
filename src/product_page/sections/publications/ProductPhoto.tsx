/*
 * Stacks up to three things: the square picture, an event stamp in its top left corner and a
 * countdown on its lower edge. The product brings the contents, the layout decides the stamp's
 * size, the padding and whether a countdown is allowed.
 */
import type { ViewStyle } from 'react-native'
import { AspectRatio, Image, LazyPicture, Text, Timer, View } from '../../../design_kit'
import type { CardLayout } from './cardLayout'
import type { PublishedProduct } from './publishedProduct'

/** The product's picture below the stamp of an event, with the time that an offer has left. */
export function ProductPhoto({ product, layout }: { product: PublishedProduct; layout: CardLayout }) {
  // The fallback colours apply only when a colour is undefined; a null would pass through.
  const { image, stampImage, timer, timerColor = '#fff', timerBackgroundColor = '#ff3344' } = product
  const { eventStamp, isSimple, hasCountdown } = layout
  return (
    <View style={{ padding: isSimple ? 0 : 10 }}>
      <LazyPicture sources={image} style={{ aspectRatio: 1, height: undefined }} />
      {stampImage && (
        <Image
          src={stampImage}
          imageLabel="Selo de evento"
          width={eventStamp}
          height={eventStamp}
          style={{ position: 'absolute', top: 0, left: 0 }}
        />
      )}
      {timer && hasCountdown && (
        <View style={countdown}>
          <Text size="sm" strong style={[box, { color: timerColor, backgroundColor: timerBackgroundColor }]}>
            Acaba em: <Timer timeLeft={timer} />
          </Text>
        </View>
      )}
    </View>
  )
}

/**
 * Hangs 12 below the block's edge, about half of the label's height of 25, so that the label
 * straddles it. The zIndex lifts it over what it overlaps.
 */
const countdown: ViewStyle = {
  position: 'absolute',
  bottom: -12,
  left: 0,
  right: 0,
  alignItems: 'center',
  zIndex: 1,
}
/**
 * The line height equals the minimum height, which centres a single line vertically.
 */
const box = {
  minWidth: 162,
  minHeight: 25,
  lineHeight: 25,
  paddingHorizontal: 6,
  textAlign: 'center',
} as const
