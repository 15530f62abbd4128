export { screenProperties } from './screenProperties'
export { SimulatedShell, type BridgeCall, type ScreenStack } from './SimulatedShell'
