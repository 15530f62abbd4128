import { useLayoutEffect } from 'react'
import { View, Wrapper } from '../../design_kit'
import { Panel } from '../shared/Panel'
import type { RouteParams } from '../store/navigation'
import { postReportReset } from '../store/page/reportForm'
import { useProduct } from '../store/productHooks'
import { usePageDispatch, usePageState } from '../store/usePageState'
import { LoadedProduct } from '../loading/LoadedProduct'
import { ProductSummaryHeader } from '../title/ProductSummaryHeader'
import { AdReportForm } from './AdReportForm'
import { ReportThanks } from './ReportThanks'

/** Where a customer reports that an advertisement breaks the rules. */
export function ReportScreen({ params: { id = '' } }: { params: RouteParams }) {
  const dispatch = usePageDispatch()
  const product = useProduct(id)
  const isSent = usePageState(({ reportForm }) => Boolean(reportForm.data))
  // Before anything shows: what was sent from here earlier is over.
  useLayoutEffect(() => void dispatch(postReportReset()), [dispatch])
  return (
    <LoadedProduct productId={id}>
      <Wrapper>
        <View>
          {product && (
            <Panel>
              <ProductSummaryHeader product={product} />
            </Panel>
          )}
          <Panel>{isSent ? <ReportThanks /> : <AdReportForm productId={id} />}</Panel>
        </View>
      </Wrapper>
    </LoadedProduct>
  )
}
