export { AppContext } from './AppContext'
export { callShell, shellOffers } from './callShell'
export { ReadableStatusBar } from './ReadableStatusBar'
export { EventManager, type Appearance } from './EventManager'
export { NativeBridge } from './NativeBridge'
export { Coverable, ShellScreen, useIsCovered } from './ShellScreen'
export { useAppearances } from './useAppearances'
export { useBackKey } from './useBackKey'
export { useIsUncovered } from './useIsUncovered'
export type {
  CartProduct,
  Credentials,
  FeatureConfiguration,
  LoginOrigin,
  QarvContext,
  ShellModules,
  UserInfo,
} from './modules'
