import { Navigation } from '../../design_kit'
import type { DialogProps } from '../shared/DialogProps'
import { ReportAbuseForm } from './ReportAbuseForm'

/** Reports an answer as abusive. `params` hold the question and the answer. */
export function ReportAbuseDialog({ params, show, onHide }: DialogProps) {
  if (!params) return null
  return (
    <Navigation title="Reportar abuso" visible={show} onHide={onHide}>
      <ReportAbuseForm {...params} />
    </Navigation>
  )
}
