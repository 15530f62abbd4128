type DevicePosition = { coords: { latitude: number; longitude: number } }

/** Asks the device for a fresh position; fails when none comes. */
export const locate = () =>
  new Promise<DevicePosition>((resolve, reject) => {
    const { navigator } = globalThis as { navigator?: Partial<Navigator> }
    if (!navigator?.geolocation) return reject(new Error('Este aparelho não informa a posição'))
    const wishes = { enableHighAccuracy: true, timeout: 20000, maximumAge: 1000 }
    navigator.geolocation.getCurrentPosition(resolve, reject, wishes)
  })
