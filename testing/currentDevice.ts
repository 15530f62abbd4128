import type { Device } from './nativeModules'

const nobody: Device = {
  shellModule: () => undefined,
  storage: {},
  openLink: () => undefined,
  leave: () => undefined,
}
const holder = globalThis as { testDevice?: Device }

/** The device of the running test. */
export const currentDevice = () => holder.testDevice ?? nobody

export function setDevice(device: Device) {
  holder.testDevice = device
}
