import { startPhone } from '../../../../testing/phone'
import { setCookie } from './cookies'
import { stackOf } from '../navigation'
import { createProductStore, openPageStore } from '../productStore'

test('a cookie that the device cannot keep stays as it was; the token never gets there', async () => {
  const { shell } = startPhone()
  const page = openPageStore(stackOf('produto'), createProductStore())
  await page.dispatch(setCookie('persistentCep', '01310-100'))
  Object.freeze(shell.storage)
  await expect(page.dispatch(setCookie('persistentCep', '04538-133'))).rejects.toThrow('read only')
  void page.dispatch(setCookie('customer.api.token', 'segredo'))
  expect(page.getState().session.cookies).toEqual({
    persistentCep: '01310-100',
    'customer.api.token': 'segredo',
  })
  expect(shell.storage).toEqual({ '@cookie:persistentCep': '01310-100' })
})
