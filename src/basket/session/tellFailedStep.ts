import { tellRefusedStep } from '../../brand_views'
import { isLate } from '../../platform/http'
import { showToast } from '../../platform/toast'
import { getCurrentRoute } from '../navigation/navigation'
import { restoreScreen } from './answers'

/**
 * Tells the customer that an action failed. After a timeout the back end may have carried it out all the same, so the
 * screen in front is reloaded before anything else is sent.
 */
export function tellFailedStep(failure: unknown) {
  if (!isLate(failure)) return tellRefusedStep()
  showToast('Ainda sem resposta. Confira como ficou antes de tentar de novo.')
  const route = getCurrentRoute()
  if (route) void restoreScreen(route)
}
