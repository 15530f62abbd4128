/*
 * Runs the cookie action through a page store on a simulated phone, then compares the page's state
 * with the phone's storage.
 */
import { startPhone } from '../../../../testing/phone'
import { createProductStore, openPageStore } from '../../page/pageStore'
import { stackOf } from '../navigation'
import { setCookie } from './cookies'

test('a cookie that can’t be stored still reaches the page, and the token is never stored', async () => {
  const { shell } = startPhone()
  const page = openPageStore(stackOf('produto'), createProductStore())
  await page.dispatch(setCookie('persistentCep', '01310-100'))
  // Freezing comes after the first write, so the second one fails and the old postal code stays on
  // the device.
  Object.freeze(shell.storage)
  const log = jest.spyOn(console, 'warn').mockImplementation()
  await page.dispatch(setCookie('persistentCep', '04538-133'))
  expect(log).toHaveBeenCalledWith('ProductPage', expect.stringContaining('read only'))
  log.mockRestore()
  // The token skips the device write, so the state can be read without awaiting this dispatch.
  void page.dispatch(setCookie('customer.api.token', 'segredo'))
  expect(page.getState().session.cookies).toEqual({
    persistentCep: '04538-133',
    'customer.api.token': 'segredo',
  })
  expect(shell.storage).toEqual({ '@cookie:persistentCep': '01310-100' })
})
