import { orElse } from '../failures'
import { AppContext } from '../shell'
import type { ExtraParams } from './extraParams'

/** Tells the shell which campaign a press belongs to, if it belongs to one. A failure holds nothing else up. */
export function tellCampaign(marks: ExtraParams | undefined, flag = true) {
  if (!marks) return
  void orElse('Setting External Parameters error: ', undefined, () =>
    AppContext.setExternalParameters(marks, flag),
  )
}
