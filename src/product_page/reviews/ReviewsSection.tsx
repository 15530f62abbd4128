import { useEffect } from 'react'
import { Loading } from '../../design_kit'
import { isMakeup } from '../product/categories'
import { useConfiguration } from '../store/pageHooks'
import { useBreadcrumb, useReviews, useShownProductId } from '../store/productHooks'
import { usePageDispatch } from '../store/usePageState'
import { Panel } from '../shared/Panel'
import { fetchReviews } from './fetchReviews'
import { AllReviews } from './AllReviews'
import { FirstReviews } from './FirstReviews'
import { makeupLook } from './makeup/makeupLook'
import { NoReviews } from './NoReviews'
import { ReviewsFailure } from './ReviewsFailure'
import { plainLook } from './plain/plainLook'

/** What customers say of the product that is chosen: the first reviews, or with `full` one page after the other. */
export function ReviewsSection({ productId, full = false }: { productId: string; full?: boolean }) {
  const dispatch = usePageDispatch()
  const configuration = useConfiguration()
  const breadcrumb = useBreadcrumb(productId)
  const shownId = useShownProductId(productId)
  const { result = [], stats = {}, ...list } = useReviews(shownId) ?? {}
  useEffect(() => void dispatch(fetchReviews(shownId)), [dispatch, shownId])

  if (!result.length && list.isLoading)
    return (
      <Panel>
        <Loading />
      </Panel>
    )
  if (!result.length && list.error) return <ReviewsFailure productId={shownId} />
  if (!result.length) return <NoReviews productId={shownId} />
  const hasAttributes = Boolean(stats.ContextDataDistribution?.length)
  const look = hasAttributes && isMakeup(configuration, breadcrumb) ? makeupLook : plainLook
  const reviews = { productId: shownId, look, reviews: result, stats, breadcrumb }
  return full ? <AllReviews {...reviews} {...list} /> : <FirstReviews {...reviews} />
}
