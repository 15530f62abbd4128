import { Separator } from '../../../../design_kit'
import type { ReviewStatistics } from '../../../core/opinions/reviewRecord'
import { Panel } from '../../shared/Panel'
import { StarBars } from '../StarBars'
import { ReviewSummary } from './ReviewSummary'

type Summary = { productId: string; stats: ReviewStatistics }

/** All reviews in numbers, apart from the reviews below. */
export const RuledSummary = (summary: Summary) => (
  <>
    <ReviewSummary {...summary} />
    <Separator spacing={null} style={{ marginTop: 15 }} />
  </>
)

/** All reviews in numbers, with how often each number of stars was given. */
export const RatingOverview = (summary: Summary) => (
  <>
    <Panel>
      <ReviewSummary {...summary} />
    </Panel>
    <Panel>
      <StarBars stats={summary.stats} />
    </Panel>
  </>
)
