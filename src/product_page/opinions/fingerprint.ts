import { orElse } from '../../core/failures'
import { inTime } from '../../core/timing'
import { getFingerprint } from '../shell/nativeBridge'

/** The device's fingerprint for what a customer writes; an empty text where it doesn't come. */
export const readFingerprint = () => inTime(orElse('ProductPage', '', getFingerprint), '')
