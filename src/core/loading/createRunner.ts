/** One load. Its answers are accepted until a newer load cancels it or the screen is left. */
export type Run<Value> = {
  /** Aborts the load's requests once it is cancelled. */
  signal: AbortSignal
  isCurrent: () => boolean
  /** Writes while the load is current; the answers of a cancelled load are dropped. */
  write: (value: Value) => void
}

export type Runner<Value, Level extends string = never> = {
  /** Starts a load and cancels the earlier ones. */
  begin: (level?: Level) => Run<Value>
  /** Starts a load without cancelling the earlier ones yet: their answers are accepted until this one writes. */
  refresh: (level?: Level) => Run<Value>
  /** The latest load. */
  current: (level?: Level) => Run<Value>
  /** Loads one more page for the current load; does nothing while a page is in flight. */
  nextPage: (load: (run: Run<Value>) => Promise<void>, level?: Level) => Promise<void>
  /** Cancels all loads, when the screen is left. */
  cancel: () => void
}

/**
 * Coordinates the loads that write into one state: the latest request wins. With levels, a load also cancels older loads
 * of the levels that are listed after its own.
 */
export function createRunner<Value, Level extends string = never>(
  write: (value: Value) => void,
  ...levels: Level[]
): Runner<Value, Level> {
  let begun: { run: Run<Value>; depth: number; end: () => void }[] = []
  const busy = new WeakSet<Run<Value>>()
  const depthOf = (level?: Level) => (level ? levels.indexOf(level) : 0)

  function endBefore(run: Run<Value>, depth: number) {
    const place = begun.findIndex((one) => one.run === run)
    const older = begun.filter((one, index) => index < place && one.depth >= depth)
    begun = begun.filter((one) => !older.includes(one))
    for (const { end } of older) end()
  }
  function refresh(level?: Level) {
    const depth = depthOf(level)
    const abort = new AbortController()
    const run: Run<Value> = {
      signal: abort.signal,
      isCurrent: () => !abort.signal.aborted,
      write(value) {
        if (!run.isCurrent()) return
        endBefore(run, depth)
        write(value)
      },
    }
    begun.push({ run, depth, end: () => abort.abort() })
    return run
  }
  function begin(level?: Level) {
    const run = refresh(level)
    endBefore(run, depthOf(level))
    return run
  }
  const current = (level?: Level) =>
    begun.findLast(({ depth }) => depth <= depthOf(level))?.run ?? begin(level)

  return {
    begin,
    refresh,
    current,
    async nextPage(load, level) {
      const run = current(level)
      if (busy.has(run)) return
      busy.add(run)
      await load(run).finally(() => busy.delete(run))
    },
    cancel() {
      for (const { end } of begun) end()
    },
  }
}
