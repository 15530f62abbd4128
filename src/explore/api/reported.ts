import { logException } from '../../core/crash'
import { logFailure } from '../../core/failures'

/** Tells the log and the shell's crash log what failed. */
export function reportFailure(label: string, failure: unknown) {
  logException(failure)
  logFailure(label, failure)
}

/** Runs an operation of the feed; a failure is reported, and gives the fallback. */
export async function reported<Value>(label: string, fallback: Value, run: () => Promise<Value>) {
  try {
    return await run()
  } catch (failure) {
    reportFailure(label, failure)
    return fallback
  }
}
