import { View } from 'react-native'
import { products } from '../../../backends/catalogue/products'
import { BrandManager } from '../../../src/core/brand'
import { Explore, FourTabs } from '../../../src/explore'
import { exploreSettings } from '../../shell/exploreSettings'
import { chooseProfiles } from '../chooseProfiles'
import type { Specimens } from '../specimen'

chooseProfiles()
/** What Ana opened last. */
window.shell.storage['@EXPLORE_LAST_VIEWED_PRODUCTS:7001'] = JSON.stringify(
  [40, 95, 160, 210, 275].flatMap((place) => products[place]?.id ?? []),
)

export const specimens: Specimens = {
  'the explore feed in four tabs, with the game of the day and what was looked at last': (
    <View style={{ height: 700 }}>
      <Explore
        Edition={FourTabs}
        customerId="7001"
        token="segredo-da-ana"
        configs={{
          ...exploreSettings(`${location.origin}/worlds/gallery`),
          module_name: 'explore',
          brand: BrandManager.brand,
        }}
      />
    </View>
  ),
}
