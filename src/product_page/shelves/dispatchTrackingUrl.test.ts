import { startPhone } from '../../../testing/phone'
import { productConfigurationOf } from '../config/productConfiguration'
import { formatSegments } from './formatSegments'
import { dispatchTrackingUrl } from './dispatchTrackingUrl'

const configuration = { ...productConfigurationOf('pilo'), appVersion: '3.1', appBuildNumber: '42' }

test('tells vendors of a press under the app’s name', async () => {
  startPhone()
  const send = jest.spyOn(globalThis, 'fetch')
  await dispatchTrackingUrl('http://back.ends/worlds/test/postal-codes/cep/01310100', configuration)
  expect(send.mock.calls[0]?.[1]?.headers).toMatchObject({ 'User-Agent': 'pilo-android-3.1-42' })
})

test('ads take the customer’s segments', () => {
  expect(formatSegments('a%3D%2Cb')).toEqual({ sgs: 'a:a|b:b' })
  expect(formatSegments()).toEqual({})
})
