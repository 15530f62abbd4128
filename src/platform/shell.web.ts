import type { ShellModule, Subscription } from './shell'

export function shellModule(name: string): ShellModule | null {
  return window.shell.modules[name] ?? null
}

export function onShellEvent<Payload>(event: string, handler: (payload: Payload) => void): Subscription {
  return window.shell.listen(event, handler)
}
