/*
 * Shows the explore feed as Ana sees it.
 */
import { AnasExplore } from '../AnasExplore'
import { chooseProfiles } from '../chooseProfiles'
import type { Specimens } from '../specimen'

// Runs on import, before the feed is rendered.
chooseProfiles()

export const specimens: Specimens = {
  'the explore feed as a screen of its own, with the saved products beside it': <AnasExplore />,
}
