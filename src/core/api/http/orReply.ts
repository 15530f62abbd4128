import { HttpError } from '../../../platform/http'
import { orElse } from '../../failures'

/** Runs a request; a failure is logged under the label and answered with the back end's reply, where one came. */
export const orReply = <Result>(label: string, run: () => Promise<Result>) =>
  orElse(label, (failure) => (failure instanceof HttpError ? failure.response : undefined), run)
