import { logFailure } from './logFailure'

/** Runs an operation; a failure is logged under the label and answered with the fallback, or with what that makes of it. */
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
