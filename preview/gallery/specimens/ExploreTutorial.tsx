/*
 * Shows the first-launch edition of the explore feed, set up like the others through
 * `AnasExplore`.
 */
import { FirstLaunch } from '../../../src/explore'
import { AnasExplore } from '../AnasExplore'
import type { Specimens } from '../specimen'

export const specimens: Specimens = {
  'what the explore feed tells on its first day, and the choice of profiles after it': (
    <AnasExplore Edition={FirstLaunch} />
  ),
}
