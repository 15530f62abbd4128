/*
 * Builds a wizard's reports, each sent as `WIZARD_` and a suffix with the publication's name and
 * the blocks visited. Leaving is FINISH when the last block is a result and ABANDON otherwise, so
 * leaving a dead end counts as abandoning.
 */
import { textsOf } from '../../content_engine'
import { NativeBridge } from '../../core/shell'
import { tracked } from '../../core/tracking'
import { currentOf, kindOf, type Way } from './way'

/** What customers do in a wizard, told to the shell with the way that they came. */
export function wizardEvents(publicationName = 'Unknow name') {
  const tell = (way: Way, suffix: string, params: object = {}) =>
    NativeBridge.Analytics.logEvent(`WIZARD_${suffix}`, { publicationName, history: way.history, params })
  // Takes the title from the last block of the way, so it suits only ways that end in a result.
  const result = (way: Way) => ({ result: textsOf(currentOf(way)).titleText })
  return {
    onResult: tracked('FinalBlock.logFinalBlockReached error >> ', (way: Way, suffix: OnResult) =>
      tell(way, suffix, result(way)),
    ),
    failed: tracked('Wizard error >> ', (way: Way) =>
      tell(way, 'ERROR', {
        message: 'Impossível encontrar um resultado com as respostas informadas',
      }),
    ),
    left: tracked('Wizard error >> ', (way: Way) =>
      kindOf(currentOf(way)) === 'result' ? tell(way, 'FINISH', result(way)) : tell(way, 'ABANDON'),
    ),
  }
}
type OnResult = 'FINAL_REACHED' | 'RESET' | 'CTA' | 'SHARE'
export type WizardEvents = ReturnType<typeof wizardEvents>
