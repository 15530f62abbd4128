/*
 * Shows the detail page of one catalogue product, for a signed-in customer whose settings point to
 * the gallery's back ends.
 */
import { products } from '../../../backends/catalogue/products'
import { View } from 'react-native'
import { BrandManager } from '../../../src/core/brand'
import { ProductDetail } from '../../../src/explore'
import { exploreSettings } from '../../shell/exploreSettings'
import { wishlistSettings } from '../../shell/wishlistSettings'
import type { Specimens } from '../specimen'

const backEnds = `${location.origin}/worlds/gallery`
/**
 * Takes the first product that has several variations and an earlier price. The `!` relies on the
 * catalogue holding at least one.
 */
const several = products.find(({ variations, centsBefore }) => variations.length > 1 && centsBefore)!

/**
 * The brand is read on render and replaces any in the explore settings.
 */
function Detail() {
  return (
    <View style={{ height: 700 }}>
      <ProductDetail
        product={{ prodId: several.id, name: several.name, discountBadgeText: '10%' }}
        session={{
          customerId: '7001',
          token: 'segredo-da-ana',
          configs: { ...exploreSettings(backEnds), brand: BrandManager.brand },
          wishlistConfigs: wishlistSettings(backEnds),
        }}
      />
    </View>
  )
}

export const specimens: Specimens = { 'a product of the explore feed': <Detail /> }
