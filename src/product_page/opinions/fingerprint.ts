import { orElse } from '../../core/failures'
import { inTime } from '../../core/timing'
import { getFingerprint } from '../shell/nativeBridge'

/** The device's fingerprint, sent with what customers write; empty when the shell fails or takes too long. */
export const readFingerprint = () => inTime(orElse('ProductPage', '', getFingerprint), '')
