import { logFailure } from '../../core/failures'

/** Custom dimensions ("cd" and a number) and metrics ("cm") of the web analytics. */
export type Dimensions = Record<string, string | number | null | undefined>
/** Each computation gives some dimensions; its name is told when it fails. */
export type Computations<Facts> = Record<string, (facts: Facts) => Dimensions>

/** All dimensions that can be computed: missing data costs only those that need it. */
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

/** The value, without which a computation makes no sense. */
export function needed<Value>(value: Value | null | undefined, name: string): Value {
  if (value == null) throw new Error(`sem ${name}`)
  return value
}
