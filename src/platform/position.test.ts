import { startPhone } from '../../testing/phone'
import { currentPosition } from './position'

const position = { coords: { latitude: -23.55, longitude: -46.66 } }
const device = globalThis as { navigator?: unknown }

afterEach(() => delete device.navigator)

test('waits for the permission before it asks for the position', async () => {
  const { shell } = startPhone()
  let isAllowed = false
  const requestPermission = async () => {
    await new Promise((resolve) => setTimeout(resolve, 5))
    isAllowed = true
    return 'granted'
  }
  shell.modules.PermissionsAndroid = { requestPermission }
  const getCurrentPosition = (found: (place: object) => void, fail: (reason: Error) => void) =>
    isAllowed ? found(position) : fail(new Error('Sem permissão'))
  device.navigator = { geolocation: { getCurrentPosition } }
  expect(await currentPosition()).toBe(position)
})

test('fails on a device that tells no position', async () => {
  startPhone()
  await expect(currentPosition()).rejects.toThrow('posição')
})
