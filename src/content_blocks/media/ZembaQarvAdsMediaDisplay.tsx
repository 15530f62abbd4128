/*
 * Asks the ads service for the displays of a published place and hands the one that matches to
 * AdBanner. While loading, after a failure or without a match, nothing is drawn.
 */
import { textsOf, type BlockProps } from '../../content_engine'
import { QarvAdsService } from '../../core/api'
import { orElse } from '../../core/failures'
import { useLoad } from '../../core/loading'
import { AdBanner } from './AdBanner'

/** The sponsored banner of a published place. */
export function ZembaQarvAdsMediaDisplay({ componentData, screenName, ...page }: BlockProps) {
  const { title = '', ratio } = textsOf(componentData)
  const { state } = useLoad(title, () => findDisplay({ title, ratio }, screenName))
  const display = state.status === 'ready' ? state.data : undefined
  // The key mounts a new AdBanner for another display, so that its report of being shown, sent
  // once on mounting, is sent for that one too.
  return display ? <AdBanner key={display.id} display={display} screenName={screenName} {...page} /> : null
}
type Slot = { title?: string; ratio?: string }

const findDisplay = (slot: Slot, context?: string) =>
  orElse('getQarvAdsMediaDisplay error: ', undefined, async () => {
    const ads = new QarvAdsService('qarvAdsMediaDisplayBanner')
    const { displays } = await ads.getMediaDisplay({ placementData: slot, context })
    // The place's title doubles as the id of the wanted display. Displays with other ids are
    // ignored.
    const display = displays?.find(({ id }) => id === slot.title)
    if (!display) console.warn('qarvAdsMediaDisplay not found: ', slot.title)
    return display
  })
