/*
 * Wraps each operation of the shell's modules so that a call is logged in the recorder, then run,
 * and its promise held back if a delay is set.
 */
import type { ShellModule } from '../../src/platform/shell'

export type BridgeCall = { module: string; operation: string; args: unknown[] }
type Recorder = {
  calls: BridgeCall[]
  /** Milliseconds that each answer takes. */
  delay: number
}

/** The shell's modules, with a record of every call. */
export function recordedModules(modules: object, recorder: Recorder) {
  const record = (module: string, operation: string, run: (...args: unknown[]) => unknown) =>
    ((...args: unknown[]) => {
      // Logged before the run, so a call that throws is on record too.
      recorder.calls.push({ module, operation, args })
      const result = run(...args)
      // Plain results return at once, since callers may not await them.
      return recorder.delay && result instanceof Promise ? later(result, recorder.delay) : result
    }) as ShellModule[string]
  return Object.fromEntries(
    Object.entries(modules).map(([module, operations]) => [
      module,
      Object.fromEntries(
        Object.entries(operations as object).map(([name, run]) => [name, record(module, name, run)]),
      ),
    ]),
  )
}

async function later(result: Promise<unknown>, delay: number) {
  // The operation is already running, so the wait overlaps it: the longer one counts.
  await new Promise((resolve) => setTimeout(resolve, delay))
  return result
}
