import { startPhone } from '../../../testing/phone'
import { cookieJar } from './cookieJar'

test('keeps texts as they are and other values as JSON, under keys that features share', async () => {
  const { storage } = startPhone().shell
  await cookieJar.set('persistentCep', '01310-100')
  await cookieJar.set({ c_prime: true, visit: { pages: 2 } })
  expect(storage).toEqual({
    '@cookie:persistentCep': '01310-100',
    '@cookie:c_prime': 'true',
    '@cookie:visit': '{"pages":2}',
  })
  expect(await cookieJar.get('c_prime')).toBe('true')
  expect(await cookieJar.get('other')).toBeUndefined()
})

test('reads and clears cookies only', async () => {
  const { storage } = startPhone().shell
  storage.FLEX_TESSIK_1_CACHE = '[]'
  expect(await cookieJar.getAll()).toEqual({})
  await cookieJar.set({ a: 'um', 'b@cookie:': 'dois', c: 'três' })
  await cookieJar.remove('c')
  expect(await cookieJar.getAll()).toEqual({ a: 'um', 'b@cookie:': 'dois' })
  await cookieJar.clearAll()
  expect(storage).toEqual({ FLEX_TESSIK_1_CACHE: '[]' })
})
