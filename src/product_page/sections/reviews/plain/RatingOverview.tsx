import type { ReviewStatistics } from '../../../core/opinions/reviewRecord'
import { Panel } from '../../shared/Panel'
import { StarBars } from '../StarBars'
import { ReviewSummary } from './ReviewSummary'

/** All reviews in numbers, with how often each number of stars was given. */
export const RatingOverview = (summary: { productId: string; stats: ReviewStatistics }) => (
  <>
    <Panel>
      <ReviewSummary {...summary} />
    </Panel>
    <Panel>
      <StarBars stats={summary.stats} />
    </Panel>
  </>
)
