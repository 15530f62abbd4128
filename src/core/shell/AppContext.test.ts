import { startPhone } from '../../../testing/phone'
import { AppContext } from './AppContext'
import { NativeBridge } from './NativeBridge'

test.each([
  ['getToken', [], 'getToken', [false]],
  ['getToken', [true], 'getToken', [true]],
  ['getUserInfo', [], 'getUser', []],
  [
    'setExternalParameters',
    [{ opn: 'CAMPANHA' }, false],
    'setExternalParameters',
    [{ opn: 'CAMPANHA' }, false],
  ],
] as const)('%s %j asks the shell for %s %j', async (name, args, operation, passed) => {
  const { shell } = startPhone()
  await (AppContext[name] as (...args: unknown[]) => unknown)(...args)
  expect(shell.calls).toEqual([{ module: 'ShellEventManager', operation, args: passed }])
})

test('an operation that the shell lacks gives nothing', () => {
  const { shell } = startPhone()
  shell.lose('ShellEventManager.getQarvContext')
  shell.lose('CartManager.getCartId')
  expect(AppContext.getQarvContext()).toBeUndefined()
  expect(NativeBridge.CartManager.getCartId()).toBeUndefined()
  expect(shell.calls).toEqual([])
})

test('a refusal of the shell reaches the caller', async () => {
  const { shell } = startPhone()
  shell.modules.ShellEventManager!.getToken = () => Promise.reject(new Error('offline'))
  await expect(AppContext.getToken()).rejects.toThrow('offline')
})

test('listeners hear the shell until they are removed, those of a screen only its own appearance', () => {
  const { shell } = startPhone()
  const heard: unknown[] = []
  const listener = NativeBridge.EventManager.addScreenDidAppearListener('Home-1', (event) =>
    heard.push(event),
  )
  shell.emit('screenDidAppear', { screen_id: 'Menu-1' })
  shell.emit('screenDidAppear', { screen_id: 'Home-1' })
  listener.remove()
  shell.emit('screenDidAppear', { screen_id: 'Home-1' })
  expect(heard).toEqual([{ screen_id: 'Home-1' }])
})
