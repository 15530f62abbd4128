import { NativeBridge } from '../../../core/shell'
import { tracked } from '../../../core/tracking'

/** Tells the marketing service and the analytics of something that the customer did. */
export const trackFlowsenseEvent = tracked(
  'trackingFlowsense error -> ',
  (name: string, data: object = {}) => {
    NativeBridge.EventManager.trackFlowsenseEvent(name, { ...data })
    NativeBridge.Analytics.logEvent(name, { ...data })
  },
)
