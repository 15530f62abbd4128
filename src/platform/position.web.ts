import type { DevicePosition } from './position'

/** A browser asks for the permission itself. */
export const currentPosition = () =>
  new Promise<DevicePosition>((resolve, reject) =>
    navigator.geolocation.getCurrentPosition(resolve, reject, { enableHighAccuracy: true, timeout: 20000 }),
  )
