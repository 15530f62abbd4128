import { Separator } from '../../../design_kit'
import { Panel } from '../../shared/Panel'
import type { SummaryProps } from '../ReviewsLook'
import { StarBars } from '../StarBars'
import { ReviewSummary } from './ReviewSummary'

/** All reviews in numbers, apart from the reviews below. */
export const RuledSummary = (summary: SummaryProps) => (
  <>
    <ReviewSummary {...summary} />
    <Separator spacing={null} style={{ marginTop: 15 }} />
  </>
)

/** All reviews in numbers, with how often each number of stars was given. */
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
