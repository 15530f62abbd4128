export { screenProperties } from './screenProperties'
export type { BridgeCall } from './recordedModules'
export { SimulatedShell, type ScreenStack } from './SimulatedShell'
