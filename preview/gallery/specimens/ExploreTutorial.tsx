import { View } from 'react-native'
import { BrandManager } from '../../../src/core/brand'
import { Explore, FirstLaunch } from '../../../src/explore'
import { exploreSettings } from '../../shell/exploreSettings'
import type { Specimens } from '../specimen'

export const specimens: Specimens = {
  'what the explore feed tells on its first day, and the choice of profiles after it': (
    <View style={{ height: 700 }}>
      <Explore
        Edition={FirstLaunch}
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
