import { QarvAdsService } from '../../core/api'
import { orElse } from '../../core/failures'

/** The home's sponsored products; null when nobody sponsors any. */
export const QarvAdsDataSource = () =>
  orElse('QarvAdsDataSource error', null, async () => {
    const ads = await new QarvAdsService('home').getHomeAds()
    return ads && { title: ads.title, productCells: ads.products }
  })
