import { logFailure } from './logFailure'

/** Runs an operation; a failure is logged under the label and answered with the fallback. */
export async function orElse<Result, Fallback>(
  label: string,
  fallback: Fallback,
  run: () => Promise<Result> | Result,
): Promise<Result | Fallback> {
  try {
    return await run()
  } catch (failure) {
    logFailure(label, failure)
    return fallback
  }
}
