import { constants, systemModules, type NativeModule, type SystemName } from './systemModules'

type Operation = (...args: never[]) => unknown

/** The device behind the native modules. */
export type Device = {
  /** The shell's own modules. */
  shellModule: (name: string) => NativeModule | undefined
  storage: Record<string, string>
  openLink: (link: string) => void
  /** Contains what was copied last. */
  pasteboard?: { clipboard: string }
  /** What the back key does if the app doesn't handle it. */
  leave: () => void
}

/** Fakes of the native modules that the framework and its packages use. An unknown operation returns undefined. */
export function nativeModules(
  device: () => Device,
  more: Record<string, NativeModule> = {},
  system: SystemName = 'android',
) {
  const modules: Record<string, NativeModule> = {
    ...systemModules(device)[system],
    SourceCode: constants({ scriptURL: 'file://bundle' }),
    AppState: constants({ initialAppState: 'active' }),
    I18nManager: constants({ isRTL: false }),
    DeviceEventManager: { invokeDefaultBackPressHandler: () => device().leave() },
    RNCGeolocation: {
      getCurrentPosition: (_wishes: object, found: (position: object) => void) =>
        found({ coords: { latitude: -23.5587, longitude: -46.6602 } }),
    },
    ImagePicker: { launchCamera: takePicture, launchImageLibrary: takePicture },
    // Animations end at once.
    NativeAnimatedModule: {
      startAnimatingNode: (
        _animation: number,
        _node: number,
        _settings: object,
        end: (result: { finished: boolean }) => void,
      ) => void setTimeout(() => end({ finished: true })),
    },
    RNCNetInfo: {
      getCurrentState: async () => ({
        type: 'wifi',
        isConnected: true,
        isInternetReachable: true,
        details: {},
      }),
    },
    RNCClipboard: {
      getString: async () => device().pasteboard?.clipboard ?? '',
      setString: (text: string) => void Object.assign(device().pasteboard ?? {}, { clipboard: text }),
    },
    RNAsyncStorage: {
      legacy_multiGet: async (keys: string[]) => keys.map((key) => [key, device().storage[key] ?? null]),
      legacy_multiSet: async (pairs: [string, string][]) =>
        Object.assign(device().storage, Object.fromEntries(pairs)),
      legacy_multiRemove: async (keys: string[]) => keys.forEach((key) => delete device().storage[key]),
      legacy_getAllKeys: async () => Object.keys(device().storage),
    },
    ...more,
  }
  const made = new Map<string, NativeModule>()
  return (name: string): NativeModule => {
    const shell = device().shellModule(name)
    if (shell) return shell
    const known = made.get(name) ?? tolerant(modules[name], () => device().shellModule(name))
    made.set(name, known)
    return known
  }
}

/** The picture that the customer takes or chooses. */
const takePicture = (_wishes: object, give: (answer: object) => void) =>
  give({ assets: [{ uri: 'file:///fotos/1.jpg', fileName: '1.jpg', fileSize: 48_213, type: 'image/jpeg' }] })

/** Packages keep the modules that they got at their start, so the device's operations are looked up at each call. */
const tolerant = (module: NativeModule = {}, later: () => NativeModule | undefined): NativeModule =>
  new Proxy(module, {
    get: (known, name) => {
      const offered = later()
      if (offered && name in offered) return offered[name as string]
      if (typeof name !== 'string' || name in known) return known[name as string]
      return (name === 'getConstants' ? () => ({}) : () => undefined) satisfies Operation
    },
  })
