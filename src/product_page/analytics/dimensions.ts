import { logFailure } from '../../core/failures'

/** Custom dimensions ("cd" and a number) and metrics ("cm") of the web analytics. */
export type Dimensions = Record<string, string | number | null | undefined>
/** Each computation returns some dimensions; its name is logged when it fails. */
export type Computations<Facts> = Record<string, (facts: Facts) => Dimensions>

/** Runs all computations. Missing data omits only the dimensions that need it. */
export function compute<Facts>(computations: Computations<Facts>, facts: Facts): Dimensions {
  const parts = Object.entries(computations).map(([name, run]) => {
    try {
      return run(facts)
    } catch (failure) {
      logFailure(`Error ====> ga-tracking.${name}`, failure)
      return {}
    }
  })
  return Object.assign({}, ...parts) as Dimensions
}

/** Returns the value, or throws when it is missing, so that the computation is skipped. */
export function needed<Value>(value: Value | null | undefined, name: string): Value {
  if (value == null) throw new Error(`sem ${name}`)
  return value
}
