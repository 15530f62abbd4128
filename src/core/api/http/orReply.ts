import { HttpError } from '../../../platform/http'
import { orElse } from '../../failures'

/** Runs a request. If it fails, logs that under the label and gives the back end's reply, if one came. */
export const orReply = <Result>(label: string, run: () => Promise<Result>) =>
  orElse(label, (failure) => (failure instanceof HttpError ? failure.response : undefined), run)
