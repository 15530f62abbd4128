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

/** The reviews of the chosen product: the first ones, or with `full` all of them, page by page. */
export function ReviewsSection({ productId, full = false }: { productId: string; full?: boolean }) {
  const dispatch = usePageDispatch()
  const configuration = useConfiguration()
  const breadcrumb = useBreadcrumb(productId)
  const shownId = useShownProductId(productId)
  const { result = [], stats = {}, ...list } = useReviews(shownId) ?? {}
  useEffect(() => void dispatch(fetchReviews(shownId, list.order)), [dispatch, shownId, list.order])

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
