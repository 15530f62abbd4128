/*
 * Loads a single offer by its id and shows one of three views: a spinner while it loads, a
 * placeholder with a retry after a failure, or the page of the offer.
 */
import { LoadingSpinner, Placeholder } from '../../../brand_views'
import { BFFService } from '../../../core/api'
import type { ScreenProperties } from '../../../core/config'
import { callShell, useBackKey } from '../../../core/shell'
import { readOffer } from '../readOffer'
import { useOfferAnswer } from '../useOfferAnswer'
import { OfferPage } from './OfferPage'

/** One offer of the physical stores: what it saves, how to use it, and its activation. */
export function KelmOfferScreen({ offerId = '', deepLink }: KelmOfferScreenProps) {
  // When readOffer gives nothing, useOfferAnswer throws, so an answer without an offer ends in the
  // placeholder and its retry.
  const { state, retry } = useOfferAnswer(async () =>
    readOffer(await new BFFService('kelm-offer').fetchKelmOfferById(offerId)),
  )
  useBackKey(() => callShell('Navigation', 'closeShellContainer'))
  if (state.status === 'loading') return <LoadingSpinner />
  if (state.status === 'failed') return <Placeholder onRetry={retry} />
  return <OfferPage offer={state.data.answer} hidesMore={Boolean(deepLink?.queryParams?.hideSeeMoreOffers)} />
}
type KelmOfferScreenProps = ScreenProperties & { offerId?: string }
