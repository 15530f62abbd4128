import {
  DeviceEventEmitter,
  NativeEventEmitter,
  TurboModuleRegistry,
  type NativeModule,
  type TurboModule,
} from 'react-native'
import { osName } from './os'

export type ShellModule = Record<string, ((...args: never[]) => unknown) | undefined>
export type Subscription = { remove: () => void }

/** A native module of the shell; none where this shell lacks it. */
export function shellModule(name: string): ShellModule | null {
  return TurboModuleRegistry.get<TurboModule & ShellModule>(name)
}

export function onShellEvent<Payload>(event: string, handler: (payload: Payload) => void): Subscription {
  return emitter().addListener(event, handler)
}

/** On iOS a module sends no events until it has been told that there is a listener. */
function emitter() {
  const sender = osName === 'ios' && TurboModuleRegistry.get<TurboModule & NativeModule>('EventManager')
  return sender ? new NativeEventEmitter(sender) : DeviceEventEmitter
}
