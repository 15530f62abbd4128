/*
 * Shows the four-tab edition of the explore feed. Profiles and last viewed products are set up on
 * import, before the feed can read them; places beyond the end of the catalogue are dropped.
 */
import { products } from '../../../backends/catalogue/products'
import { FourTabs } from '../../../src/explore'
import { AnasExplore } from '../AnasExplore'
import { chooseProfiles } from '../chooseProfiles'
import type { Specimens } from '../specimen'

chooseProfiles()
/** The products that Ana viewed last. */
window.shell.storage['@EXPLORE_LAST_VIEWED_PRODUCTS:7001'] = JSON.stringify(
  [40, 95, 160, 210, 275].flatMap((place) => products[place]?.id ?? []),
)

export const specimens: Specimens = {
  'the explore feed in four tabs, with the game of the day and what was looked at last': (
    <AnasExplore Edition={FourTabs} />
  ),
}
