import { View } from 'react-native'
import { ProductFeed } from '../../../src/explore'
import type { Specimens } from '../specimen'

export const specimens: Specimens = {
  'the explore feed within a page': (
    <View style={{ height: 700 }}>
      <ProductFeed homePage />
    </View>
  ),
}
