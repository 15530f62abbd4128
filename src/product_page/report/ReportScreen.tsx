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

/** The screen on which customers report an advertisement that breaks the rules. */
export function ReportScreen({ params: { id = '' } }: { params: RouteParams }) {
  const dispatch = usePageDispatch()
  const product = useProduct(id)
  const isSent = usePageState(({ reportForm }) => Boolean(reportForm.data))
  // A layout effect, so that the thanks for an earlier report never flash up.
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
