import type { TextStyle, ViewStyle } from 'react-native'
import { Badge, Image, LazyPicture, Text, Timer, View } from '../../design_kit'
import type { CardLayout } from './cardLayout'
import type { PublishedProduct } from './publishedProduct'

/** The product's picture with an event's stamp, the discount and the offer's countdown. */
export function ProductPhoto({ product, layout }: { product: PublishedProduct; layout: CardLayout }) {
  const {
    image,
    stampImage,
    stampDiscount,
    timer,
    timerColor = '#fff',
    timerBackgroundColor = '#ff3344',
  } = product
  const { eventStamp, isRow, isSimple, hasCountdown } = layout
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
      {stampDiscount > 0 && (
        <View style={[{ position: 'absolute', top: 4 }, layout.discount]}>
          <Badge variant="stamp" arrow>{`${stampDiscount}%`}</Badge>
        </View>
      )}
      {timer && hasCountdown && (
        <View style={countdown}>
          <Text
            size={isRow ? 'xxs' : 'sm'}
            strong
            textAlign="center"
            style={[
              isRow ? { paddingVertical: 2 } : wide,
              { paddingHorizontal: 6, color: timerColor, backgroundColor: timerBackgroundColor },
            ]}
          >
            Acaba em: <Timer timeLeft={timer} />
          </Text>
        </View>
      )}
    </View>
  )
}

const countdown: ViewStyle = {
  position: 'absolute',
  bottom: -12,
  left: 0,
  right: 0,
  alignItems: 'center',
  zIndex: 1,
}
const wide: TextStyle = { minWidth: 162, lineHeight: 25 }
