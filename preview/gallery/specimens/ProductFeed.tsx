/*
 * Shows the explore feed at a height of 700; chooseProfiles runs once, as the module loads, before
 * the feed's element is made.
 */
import { View } from 'react-native'
import { ProductFeed } from '../../../src/explore'
import { chooseProfiles } from '../chooseProfiles'
import type { Specimens } from '../specimen'

chooseProfiles()

export const specimens: Specimens = {
  'the explore feed within a page; the profile button opens the choice of profiles': (
    <View style={{ height: 700 }}>
      <ProductFeed homePage />
    </View>
  ),
}
