import { startPhone } from '../../../testing/phone'
import { HttpError } from '../../platform/http'
import { logException } from '.'

test('the shell’s crash log tells what failed, and nothing that opens a visitor’s list', () => {
  const { shell } = startPhone()
  logException(new HttpError('Sem conexão', { method: 'GET', path: '/temporary-list/t1/product' }))
  expect(shell.calls).toEqual([
    {
      module: 'ShellCrash',
      operation: 'logException',
      args: ['"GET /temporary-list/…/product Sem conexão"'],
    },
  ])
})
