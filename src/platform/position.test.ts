/*
 * Checks that the customer's answer about the permission comes before the request for a position,
 * and that a refusal reaches the caller as an error. Both native modules are stubs that share the
 * variable allowed.
 */
import { startPhone } from '../../testing/phone'
import { currentPosition } from './position'

const position = { coords: { latitude: -23.55, longitude: -46.66 } }
type Answers = [found: (place: object) => void, failed: (reason: object) => void]

test.each([
  ['gives the position once the customer has allowed it', 'granted', position],
  ['fails when the customer refuses', 'denied', 'Sem permissão'],
])('%s', async (_case, answer, expected) => {
  const { shell } = startPhone()
  let allowed = 'not asked'
  const requestPermission = async () => {
    // The answer comes a moment later, so asking for the position without waiting would still find
    // 'not asked' and fail.
    await Promise.resolve()
    return (allowed = answer)
  }
  const getCurrentPosition = (_wishes: object, ...[found, failed]: Answers) =>
    allowed === 'granted' ? found(position) : failed({ message: 'Sem permissão' })
  shell.modules.PermissionsAndroid = { requestPermission }
  shell.modules.RNCGeolocation = { getCurrentPosition }
  const told = currentPosition().catch(({ message }: Error) => message)
  expect(await told).toEqual(expected)
})
