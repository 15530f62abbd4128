import { openLink } from '../../platform/links'
import { logFailure } from '../failures'

/** Opens a link as it is; the shell resolves deep links. A link that can't be opened is only logged. */
export async function openDeeplink(link: string) {
  try {
    await openLink(link)
  } catch (failure) {
    logFailure('An error occurred', failure)
  }
}
