import { tellRefusedStep } from '../../brand_views'
import { isLate } from '../../platform/http'
import { showToast } from '../../platform/toast'
import { getCurrentRoute } from '../navigation/navigation'
import { restoreScreen } from './answers'

/**
 * Tells of a step that didn't come through. One that nobody answered may have been taken all the same: the screen in
 * front is asked for anew before anything more is sent.
 */
export function tellFailedStep(failure: unknown) {
  if (!isLate(failure)) return tellRefusedStep()
  showToast('Ainda sem resposta. Confira como ficou antes de tentar de novo.')
  const route = getCurrentRoute()
  if (route) void restoreScreen(route)
}
