import type { ComponentType } from 'react'
import { View } from 'react-native'
import { BrandManager } from '../../src/core/brand'
import { Explore } from '../../src/explore'
import { exploreSettings } from '../shell/exploreSettings'

/** The explore feed of a customer, in the brand's edition or another. */
export const AnasExplore = ({ Edition }: { Edition?: ComponentType }) => (
  <View style={{ height: 700 }}>
    <Explore
      Edition={Edition}
      customerId="7001"
      token="segredo-da-ana"
      configs={{
        ...exploreSettings(`${location.origin}/worlds/gallery`),
        module_name: 'explore',
        brand: BrandManager.brand,
      }}
    />
  </View>
)
