import { createEmitter } from '../core/events'

/** Events from the feed's headers, and from pages that hold the feed, to the open screen. */
type ExploreEvents = {
  /** Open the choice of profiles. */
  showPreferencesClick: void
  /** The page that holds the feed was scrolled to its end. */
  homeEndReached: void
}
export const eventHub = createEmitter<ExploreEvents>()
