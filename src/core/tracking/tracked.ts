import { logFailure } from '../failures'

/** An operation of analytics that never disturbs its caller: what goes wrong in it is only logged. */
export const tracked =
  <Given extends unknown[], Result>(label: string, operation: (...given: Given) => Result) =>
  (...given: Given) => {
    try {
      return operation(...given)
    } catch (failure) {
      logFailure(label, failure)
    }
  }
