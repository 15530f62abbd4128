import { onUnhandledError } from '../../platform/unhandledErrors'
import { describeFailure } from '../failures'
import { callShell } from '../shell'

/** Notes a step in the shell's crash log. */
export const trace = (message: string) => callShell('ShellCrash', 'trace', message)

/** Writes a failure into the shell's crash log: what failed, and nothing personal. */
export const logException = (failure: unknown) =>
  callShell('ShellCrash', 'logException', JSON.stringify(describeFailure(failure)))

let follows = false
/** From now on the shell's crash log also gets what nothing caught. */
export function turnOnCatchUnhandledExceptions() {
  if (!follows) onUnhandledError(async (failure) => logException(failure))
  follows = true
}
