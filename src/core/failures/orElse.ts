import { logFailure } from './logFailure'

/**
 * Runs an operation. If it fails, logs that under the label and gives the fallback, or what this makes of the failure.
 */
export async function orElse<Result, Fallback>(
  label: string,
  fallback: Fallback | ((failure: unknown) => Fallback),
  run: () => Promise<Result> | Result,
): Promise<Result | Fallback> {
  try {
    return await run()
  } catch (failure) {
    logFailure(label, failure)
    return fallback instanceof Function ? fallback(failure) : fallback
  }
}
