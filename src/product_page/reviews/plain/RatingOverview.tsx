import { Separator } from '../../../design_kit'
import { Panel } from '../../shared/Panel'
import type { SummaryProps } from '../ReviewsLook'
import { StarBars } from '../StarBars'
import { ReviewSummary } from './ReviewSummary'

/** The review statistics, with a line that separates them from the reviews below. */
export const RuledSummary = (summary: SummaryProps) => (
  <>
    <ReviewSummary {...summary} />
    <Separator spacing={null} style={{ marginTop: 15 }} />
  </>
)

/** The review statistics, with the count of each number of stars. */
export const RatingOverview = (summary: SummaryProps) => (
  <>
    <Panel>
      <ReviewSummary {...summary} />
    </Panel>
    <Panel>
      <StarBars stats={summary.stats} />
    </Panel>
  </>
)
