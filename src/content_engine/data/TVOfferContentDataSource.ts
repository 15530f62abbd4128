import { TessikService } from '../../core/api'
import { orElse } from '../../core/failures'
import { HotsiteService, type HotsiteConfigs } from '../../listing'

/** What is published on the page of television offers, in the screen's order. */
export const TVOfferContentDataSource = (configs: Pick<HotsiteConfigs, 'indexedHotsiteKeys'>) =>
  orElse('setupTVOfferContentDataSource error', [], async () =>
    HotsiteService.sortHotsites(configs, await new TessikService('home').fetchTvOfferPublications()),
  )
