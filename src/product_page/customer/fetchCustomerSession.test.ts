import { startPhone } from '../../../testing/phone'
import { setAppContextParams } from '../shell/nativeBridge'
import { navigateOnLogin } from './fetchCustomerSession'

test('the shell shows the login, and receives the attribution parameters', async () => {
  const { shell } = startPhone({ customer: 'ana' })
  expect(await navigateOnLogin()).toEqual(shell.credentials())
  setAppContextParams({ chave: 'vitrine' })
  expect(shell.calls).toContainEqual({
    module: 'Navigation',
    operation: 'requestLogin',
    args: ['PRODUCT_PAGE'],
  })
  expect(shell.calls).toContainEqual({
    module: 'ShellEventManager',
    operation: 'setExternalParameters',
    args: [{ chave: 'vitrine' }, true],
  })
})
