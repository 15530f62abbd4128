import { HttpError, type HttpResponse } from '../../../platform/http'
import { logFailure } from '../../failures'

/** Runs a request; a failure is logged under the label and answered with the back end's reply, where one came. */
export async function orReply<Result>(
  label: string,
  run: () => Promise<Result>,
): Promise<Result | HttpResponse | undefined> {
  try {
    return await run()
  } catch (failure) {
    logFailure(label, failure)
    return failure instanceof HttpError ? failure.response : undefined
  }
}
