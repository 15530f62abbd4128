import { DeviceEventEmitter, TurboModuleRegistry, type TurboModule } from 'react-native'

export type ShellModule = Record<string, ((...args: never[]) => unknown) | undefined>
export type Subscription = { remove: () => void }

/** A native module of the shell; none where this shell lacks it. */
export function shellModule(name: string): ShellModule | null {
  return TurboModuleRegistry.get<TurboModule & ShellModule>(name)
}

export function onShellEvent<Payload>(event: string, handler: (payload: Payload) => void): Subscription {
  return DeviceEventEmitter.addListener(event, handler)
}
