import { logException } from '../../core/crash'
import { orElse } from '../../core/failures'

/** Runs an operation of the feed. A failure goes to the log and to the shell's crash log, and gives the fallback. */
export const reported = <Value>(label: string, fallback: Value, run: () => Promise<Value>) =>
  orElse<Value, Value>(
    label,
    (failure: unknown) => {
      logException(failure)
      return fallback
    },
    run,
  )
