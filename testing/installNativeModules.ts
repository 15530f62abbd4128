import { currentDevice } from './currentDevice'
import { nativeModules } from './nativeModules'
import { stopClock } from './passASecond'

// Runs before the framework loads, so that it uses these modules instead of a phone's.
Object.assign(globalThis, { __turboModuleProxy: nativeModules(currentDevice) })

stopClock()
