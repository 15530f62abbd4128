/*
 * Puts the day's products into a carousel with a header picture and a countdown. It reads the
 * productCells of the offer of the day, not its single product, and leaves the hot offers aside.
 */
import type { StyleProp, TextStyle, ViewStyle } from 'react-native'
import { BrandContainer } from '../../brand_views'
import type { FlexTessikModel } from '../../content_engine'
import { useOpener } from '../../core/links'
import { BannerWithCarousel } from '../media/BannerWithCarousel'
import { Countdown } from '../text/Countdown'
import type { HomeOffers } from './HomeOffers'

/** The offers of the day in a carousel over a coloured panel. */
export function Wow({ brand, data, tessikObject, style }: WowProps) {
  const open = useOpener()
  const { dailyOffer, finalDate } = data ?? {}
  // An offer with a product but no cells draws nothing here.
  if (!dailyOffer?.productCells?.length) return null
  // The date's type is unknown, so anything but a string counts as no date, both for the banner
  // and for the countdown.
  const end = typeof finalDate === 'string' ? finalDate : undefined
  const { headerImageURL = '', productCells, backgroundColor = '#ff2c3e' } = dailyOffer
  return (
    <BrandContainer
      title="WOW! APROVEITA LOGO!"
      actionTitle="Ver todos"
      onActionPress={() => open({ deeplink: `${brand}://navigation/oferta-do-dia` })}
      innerContainerType="card"
      backgroundColor="transparent"
      style={style}
    >
      <BannerWithCarousel
        brand={brand}
        headerImageURL={headerImageURL}
        productCells={productCells}
        backgroundColor={backgroundColor}
        finalDate={end}
        carouselHeader={<Countdown finalDate={end} theme="black" titleStyle={timeLeft} />}
        tessikObject={tessikObject}
      />
    </BrandContainer>
  )
}
type WowProps = {
  brand: string
  data?: HomeOffers | null
  tessikObject?: FlexTessikModel
  style?: StyleProp<ViewStyle>
}

const timeLeft: TextStyle = { paddingTop: 6, paddingBottom: 14 }
