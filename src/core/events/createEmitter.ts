type Listeners<Events> = { [Name in keyof Events]?: Set<(payload: Events[Name]) => void> }

/** A channel of named events, each with its payload. An event reaches all its listeners at once. */
export function createEmitter<Events extends object>() {
  const listeners: Listeners<Events> = {}

  const addListener = <Name extends keyof Events>(event: Name, listener: (payload: Events[Name]) => void) => {
    const all = (listeners[event] ??= new Set())
    all.add(listener)
    return { remove: () => void all.delete(listener) }
  }
  const emit = <Name extends keyof Events>(event: Name, payload: Events[Name]) => {
    for (const listener of listeners[event] ?? []) listener(payload)
  }
  return { addListener, emit }
}
