import { useEffect } from 'react'
import { LoadingSpinner, Placeholder } from '../../../brand_views'
import type { BlockConfigs } from '../../../content_engine'
import { BrandManager } from '../../../core/brand'
import { useLoad } from '../../../core/loading'
import { logPageLoad } from '../../../core/tracking'
import { DealProductList } from './DealProductList'
import { loadDailyOffers } from './loadDailyOffers'

/** The day's offers, each under a strip that names the kind of deal. */
export function DailyOfferPage({ configs }: { configs?: BlockConfigs }) {
  useEffect(() => logPageLoad('offer', BrandManager.brand, { slugResult: { type: 'offer' } }), [])
  const { state, reload } = useLoad(null, loadDailyOffers)
  switch (state.status) {
    case 'loading':
      return <LoadingSpinner />
    case 'failed':
      return <Placeholder onRetry={reload} />
    case 'ready':
      return <DealProductList offers={state.data} configs={configs} />
  }
}
