import { View } from 'react-native'
import { BrandManager } from '../../../src/core/brand'
import { Explore } from '../../../src/explore'
import { exploreSettings } from '../../shell/exploreSettings'
import { chooseProfiles } from '../chooseProfiles'
import type { Specimens } from '../specimen'

chooseProfiles()

export const specimens: Specimens = {
  'the explore feed as a screen of its own, with the saved products beside it': (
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
