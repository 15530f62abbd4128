import type { Device } from './nativeModules'

export type NativeModule = Record<string, unknown>
export type SystemName = 'android' | 'ios'

const reactNativeVersion = { major: 0, minor: 86, patch: 0 }
const display = { width: 1080, height: 2340, scale: 3, fontScale: 1, densityDpi: 440 }
/** An iPhone with a notch and a home bar. */
const iPhone = { width: 390, height: 844, scale: 3, fontScale: 1 }
const insets = { top: 47, bottom: 34, left: 0, right: 0 }

/** The modules that differ between the systems: constants, screen sizes, and how to open links and measure pictures. */
export function systemModules(device: () => Device): Record<SystemName, Record<string, NativeModule>> {
  const links = { canOpenURL: async () => true, openURL: async (link: string) => device().openLink(link) }
  return {
    android: {
      PlatformConstants: constants({ reactNativeVersion, Version: 34, Release: '14', uiMode: 'normal' }),
      DeviceInfo: constants({
        Dimensions: { windowPhysicalPixels: display, screenPhysicalPixels: display },
      }),
      IntentAndroid: links,
      ImageLoader: { getSize: async () => ({ width: 600, height: 600 }), prefetchImage: async () => true },
    },
    ios: {
      PlatformConstants: constants({
        reactNativeVersion,
        osVersion: '18.2',
        systemName: 'iOS',
        interfaceIdiom: 'phone',
        forceTouchAvailable: false,
      }),
      DeviceInfo: constants({ Dimensions: { window: iPhone, screen: iPhone } }),
      RNCSafeAreaContext: constants({
        initialWindowMetrics: { insets, frame: { x: 0, y: 0, width: iPhone.width, height: iPhone.height } },
      }),
      LinkingManager: links,
      ImageLoader: { getSize: async () => [600, 600], prefetchImage: async () => true },
    },
  }
}

export const constants = (values: object) => ({ getConstants: () => values })
