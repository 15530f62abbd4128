/** One load. Its answers count until a newer one is written, or until the screen is left. */
export type Run<Value> = {
  /** Aborts the requests of a load that no longer counts. */
  signal: AbortSignal
  isCurrent: () => boolean
  /** Writes while the load counts, and ends the older ones. */
  write: (value: Value) => void
}

export type Runner<Value, Level extends string = never> = {
  begin: (level?: Level) => Run<Value>
  /** The load begun last. */
  current: (level?: Level) => Run<Value>
  /** Loads one more page for the current load; nothing happens while one is on its way. */
  nextPage: (load: (run: Run<Value>) => Promise<void>, level?: Level) => Promise<void>
  /** Ends every load, for a screen that is left. */
  cancel: () => void
}

/**
 * The loads that write into one state, of which the newest answer wins. To end the older ones at once, a load
 * writes as it begins. Where there are levels, a load also ends older ones of the levels that follow its own.
 */
export function createRunner<Value, Level extends string = never>(
  write: (value: Value) => void,
  ...levels: Level[]
): Runner<Value, Level> {
  let begun: { run: Run<Value>; depth: number; end: () => void }[] = []
  const busy = new WeakSet<Run<Value>>()
  const depthOf = (level?: Level) => (level ? levels.indexOf(level) : 0)

  function begin(level?: Level) {
    const depth = depthOf(level)
    const abort = new AbortController()
    const run: Run<Value> = {
      signal: abort.signal,
      isCurrent: () => !abort.signal.aborted,
      write(value) {
        if (!run.isCurrent()) return
        const place = begun.findIndex((one) => one.run === run)
        const older = begun.filter((one, index) => index < place && one.depth >= depth)
        begun = begun.filter((one) => !older.includes(one))
        for (const { end } of older) end()
        write(value)
      },
    }
    begun.push({ run, depth, end: () => abort.abort() })
    return run
  }
  const current = (level?: Level) =>
    begun.findLast(({ depth }) => depth <= depthOf(level))?.run ?? begin(level)

  return {
    begin,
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
