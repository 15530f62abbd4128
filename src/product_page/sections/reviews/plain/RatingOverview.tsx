import { Card } from '../../../../design_kit'
import type { ReviewStatistics } from '../../../core/opinions/reviewRecord'
import { StarBars } from '../StarBars'
import { ReviewSummary } from './ReviewSummary'

/** All reviews in numbers, with how often each number of stars was given. */
export const RatingOverview = (summary: { productId: string; stats: ReviewStatistics }) => (
  <>
    <Card variant="primary">
      <ReviewSummary {...summary} />
    </Card>
    <Card variant="primary">
      <StarBars stats={summary.stats} />
    </Card>
  </>
)
