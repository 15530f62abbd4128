import { View } from 'react-native'
import { BrandManager } from '../../../src/core/brand'
import { Explore, ProductFeed } from '../../../src/explore'
import { exploreSettings } from '../../shell/exploreSettings'
import type { Specimens } from '../specimen'

// Ana has chosen her profiles: else their choice would lie over the whole gallery.
Object.assign(window.shell.storage, {
  '@EXPLORE_SAVED_CUSTOMER_CLUSTERS_IDS:7001': '["tecnologia","games"]',
  '@EXPLORE_ONBOARDING_VIEWED:7001': 'true',
})

export const specimens: Specimens = {
  'the explore feed within a page; the profile button opens the choice of profiles': (
    <View style={{ height: 700 }}>
      <ProductFeed homePage />
    </View>
  ),
  'the same as a screen of its own, with the saved products beside it': (
    <View style={{ height: 700 }}>
      <Explore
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
