import { startPhone } from '../../../testing/phone'
import { productConfigurationOf } from '../config/productConfiguration'
import { formatSegments } from './formatSegments'
import { dispatchTrackingUrl } from './dispatchTrackingUrl'

const configuration = { ...productConfigurationOf('pilo'), appVersion: '3.1', appBuildNumber: '42' }

test('notifies vendors of a tap, with the app’s name as user agent', async () => {
  startPhone()
  const send = jest.spyOn(globalThis, 'fetch')
  await dispatchTrackingUrl('http://back.ends/worlds/test/postal-codes/cep/01310100', configuration)
  expect(send.mock.calls[0]?.[1]?.headers).toMatchObject({ 'User-Agent': 'pilo-android-3.1-42' })
})

test('formats the customer’s segments for ads', () => {
  expect(formatSegments('a%3D%2Cb')).toEqual({ sgs: 'a:a|b:b' })
  expect(formatSegments()).toEqual({})
})
