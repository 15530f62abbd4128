/*
 * Draws the bottom part of the basket from one component of the back end's answer. The payload is
 * first read into a known shape, then mapped to a view model, which the rows, the payment previews
 * and the buttons share. The behaviour decides between a placeholder, a lone button and the full
 * drawer.
 */
import { useState } from 'react'
import { useRunningConfig } from '../../session/queryCache'
import type { BffComponent } from '../../bff/protocol'
import { isFetching } from '../../store/summarySelectors'
import { useBasketState } from '../../store/useBasketState'
import { SummaryDrawer } from '../../views/summary/SummaryDrawer'
import { PaymentPreviewList } from '../../views/summary/PaymentPreviewList'
import { SummaryPlaceholder } from '../../views/summary/SummaryPlaceholder'
import { ContinueButton } from './ContinueButton'
import { mapSummaryPayload } from './mapSummaryPayload'
import { SummaryButtons } from './SummaryButtons'
import { readSummary, SUMMARY_BFF_COMPONENT_BEHAVIOURS } from './summaryPayload'
import { SummaryRows } from './SummaryRows'

const { VISIBLE, VISIBLE_WITH_PREVIEWS, EMPTY, LOADING } = SUMMARY_BFF_COMPONENT_BEHAVIOURS

/** The footer of the basket: the order's costs, and the button for the next step. */
export function SummaryBlock({ behaviour, payload }: BffComponent) {
  const [isOpened, setOpened] = useState(false)
  const summary = mapSummaryPayload(readSummary(payload), useRunningConfig())
  const isHeld = isFetching(useBasketState())
  // The hooks stand above this return because React needs them to run in the same order on each
  // render. A fetch under way hides the costs even if the behaviour is VISIBLE.
  if (behaviour === LOADING || isHeld) return <SummaryPlaceholder />
  // A missing or unknown behaviour ends here too, so the customer can still go on without any
  // costs shown.
  if (behaviour !== VISIBLE && behaviour !== VISIBLE_WITH_PREVIEWS && behaviour !== EMPTY)
    return <ContinueButton />
  // With VISIBLE, isExpandable is false, so isOpen is true though isOpened starts as false. Only
  // VISIBLE_WITH_PREVIEWS lets the toggle matter.
  const isExpandable = behaviour === VISIBLE_WITH_PREVIEWS
  // A drawer that can't open shows everything.
  const isOpen = isOpened || !isExpandable
  return (
    <SummaryDrawer
      isExpandable={isExpandable}
      isOpen={isOpen}
      onToggle={() => setOpened(!isOpened)}
      second={<PaymentPreviewList previews={summary.previews} />}
      buttons={<SummaryButtons action={summary.action} delay={behaviour === EMPTY ? 1200 : 0} />}
    >
      <SummaryRows summary={summary} isOpen={isOpen} />
    </SummaryDrawer>
  )
}
