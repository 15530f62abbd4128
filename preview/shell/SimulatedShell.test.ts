import { SimulatedShell } from './SimulatedShell'

test('one of several that listen with the same function stops alone', () => {
  const stack = { show: () => undefined, close: () => undefined }
  const shell = new SimulatedShell({ brand: 'pilo', backEnds: 'http://back.ends/worlds/test', stack })
  const hear = jest.fn()
  const [first] = [shell.listen('reloadView', hear), shell.listen('reloadView', hear)]
  first.remove()
  shell.emit('reloadView')
  expect(hear).toHaveBeenCalledTimes(1)
})
