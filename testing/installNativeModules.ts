import { currentDevice } from './currentDevice'
import { nativeModules } from './nativeModules'
import { stopClock } from './passASecond'

// Runs before the framework loads, which then finds these modules where a phone's own would be.
Object.assign(globalThis, { __turboModuleProxy: nativeModules(currentDevice) })

stopClock()
