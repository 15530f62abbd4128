/*
 * Shows product carousels and the daily list, all fed from the same phones. The recommendations
 * take them as `id`, the others as `productId`.
 */
import {
  DailyOfferList,
  HotOffersCarousel,
  ProductsCarousel,
  RecommendationsCarousel,
} from '../../../src/content_blocks'
import { getCurrentDateWithSum } from '../../../src/core/formats'
import { phones, publishedProducts } from '../samplePublications'
import type { Specimens } from '../specimen'

const items = phones.map((productId) => ({ productId }))
const press = () => undefined
/**
 * Counted from the moment the module loads, 26 hours ahead, so the countdown starts at more than a
 * day.
 */
const tomorrow = getCurrentDateWithSum(26, 'hours')

/**
 * For the editors' colours the publication is built with an empty product list, as the offers come
 * from `items` and only the timer colours are wanted.
 */
export const specimens: Specimens = {
  products: (
    <ProductsCarousel title="Celulares da semana" items={items} productImageSize={140} onPress={press} />
  ),
  recommendations: (
    <RecommendationsCarousel
      recommendations={{ title: 'Quem viu, viu também', products: phones.map((id) => ({ id })) }}
      productImageSize={140}
      onPress={press}
    />
  ),
  'offers that end soon': (
    <HotOffersCarousel offers={items} finalDate={tomorrow} productImageSize={140} onPress={press} />
  ),
  'in colours of the editors': (
    <HotOffersCarousel
      offers={items}
      finalDate={tomorrow}
      hotsite={publishedProducts('zemba-hot-offer', [], { timerBackgroundColor: '#222', timerColor: '#fc0' })}
      productImageSize={140}
      onPress={press}
    />
  ),
  'offers of the day': <DailyOfferList offers={items.slice(0, 2)} />,
}
