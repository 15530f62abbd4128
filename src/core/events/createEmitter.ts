type Listener = (payload: never) => void

/** A channel of named events, each with its payload. An event reaches all its listeners at once. */
export function createEmitter<Events extends object>() {
  const listeners = new Map<keyof Events, Set<Listener>>()

  const addListener = <Name extends keyof Events>(event: Name, listener: (payload: Events[Name]) => void) => {
    const all = listeners.get(event) ?? new Set()
    listeners.set(event, all.add(listener))
    return { remove: () => void all.delete(listener) }
  }
  const emit = <Name extends keyof Events>(event: Name, payload: Events[Name]) => {
    for (const listener of listeners.get(event) ?? []) listener(payload as never)
  }
  return { addListener, emit }
}
