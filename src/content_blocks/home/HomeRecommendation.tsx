import { useState } from 'react'
import { QarvAdsDataSource, type BlockConfigs } from '../../content_engine'
import { EventManager, type Appearance } from '../../core/shell'
import { gate } from '../../core/timing'
import { Recommendation } from '../recommended/Recommendation'
import { spacing } from './frames'
import { useKeptAnswer } from './kept/useKeptAnswer'
import { sponsoredCopy, type WidgetCopies } from './kept/widgetCopies'

/** Sponsored products, chosen anew when the home comes back to view after a while. */
export function HomeRecommendation({ configs, copies }: HomeRecommendationProps) {
  // The throttle's time counts from the start of a load.
  const [mayLoad] = useState(() => gate(Number(configs?.qarvAds_update_limit) || 60_000))
  const data = useKeptAnswer({
    copy: sponsoredCopy,
    copies,
    ask() {
      mayLoad()
      return QarvAdsDataSource()
    },
    follow: ({ load }) => [
      EventManager.addViewDidAppearListener((view?: Appearance) => {
        if (view?.module_name === 'Home' && mayLoad()) load()
      }),
    ],
  })
  return <Recommendation style={spacing} data={data} qarvAdsRecomm />
}
type HomeRecommendationProps = { configs?: BlockConfigs; copies?: WidgetCopies }
