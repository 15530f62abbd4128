import { AppContext } from '../shell'
import type { ExtraParams } from './extraParams'

/** Tells the shell which campaign a press belongs to, if it belongs to one. */
export function tellCampaign(marks: ExtraParams | undefined, flag = true) {
  if (marks) AppContext.setExternalParameters(marks, flag)
}
