import { createEmitter } from '../core/events'

/** What the feed's headers and hosts ask of the screen that shows. */
type ExploreEvents = {
  /** Open the choice of profiles. */
  showPreferencesClick: void
  /** A host page that holds the feed was scrolled to its end. */
  homeEndReached: void
}
export const eventHub = createEmitter<ExploreEvents>()
