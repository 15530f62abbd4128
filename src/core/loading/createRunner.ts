/** One load. Its answers count until a newer load ends it, or until the screen is left. */
export type Run<Value> = {
  /** Aborts the requests of a load that no longer counts. */
  signal: AbortSignal
  isCurrent: () => boolean
  /** Writes while the load counts; what older loads bring after that is dropped. */
  write: (value: Value) => void
}

export type Runner<Value, Level extends string = never> = {
  /** Begins a load and ends the ones before it. */
  begin: (level?: Level) => Run<Value>
  /** Begins a load beside the ones before it, which count until this one writes. */
  refresh: (level?: Level) => Run<Value>
  /** The load begun last. */
  current: (level?: Level) => Run<Value>
  /** Loads one more page for the current load; nothing happens while one is on its way. */
  nextPage: (load: (run: Run<Value>) => Promise<void>, level?: Level) => Promise<void>
  /** Ends every load, for a screen that is left. */
  cancel: () => void
}

/**
 * The loads that write into one state: the newest wins. Where there are levels, a load also ends older ones of the
 * levels that follow its own.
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
