import { renderHook, act } from '@testing-library/react-native'
import { startPhone } from '../../../testing/phone'
import { createCustomerSteps, customerRecord, useCustomerKey } from '.'

const nextTurn = () => act(async () => new Promise<void>((resolve) => setImmediate(resolve)))

test.each<[string, Parameters<typeof startPhone>[0], (shell: Shell) => void, string | undefined]>([
  ['the customer who wrote it', { customer: 'ana' }, () => {}, 'sofá'],
  [
    'the same one, after a logout',
    { customer: 'ana' },
    (shell) => (shell.logout(), shell.login('ana')),
    'sofá',
  ],
  ['another customer', { customer: 'ana' }, (shell) => shell.login('bruno'), undefined],
  ['a visitor after the customer', { customer: 'ana' }, (shell) => shell.logout(), undefined],
  ['the visitor who logs in', {}, (shell) => shell.login('bruno'), 'sofá'],
])('a stored record, read by %s', async (_who, options, change, found) => {
  const { shell } = startPhone(options)
  const record = customerRecord<string>('SEARCHED')
  await record.write('sofá')
  change(shell)
  expect(await record.read()).toBe(found)
})

test('a stored value without an owner counts as missing', async () => {
  const { shell } = startPhone({ customer: 'ana' })
  shell.storage.SEARCHED = '"sofá"'
  expect(await customerRecord('SEARCHED').read()).toBeUndefined()
})

test('steps are sent with their customer’s newest token, and never in the name of the next customer', async () => {
  const { shell } = startPhone({ customer: 'ana' })
  const steps = createCustomerSteps()
  const sent: string[] = []
  const kept: string[] = []
  let answer = () => {}
  const take = (what: string) =>
    steps.take({
      keep: () => void kept.push(what),
      send: async ({ customerId, token }) => {
        sent.push(`${what} ${customerId} ${token}`)
        await new Promise<void>((resolve) => (answer = resolve))
        return what
      },
    })
  shell.renewToken()
  const first = take('1')
  await nextTurn()
  const waiting = take('2')
  shell.login('bruno')
  const next = take('3')
  await nextTurn()
  answer()
  expect(await next).toBe('3')
  expect(sent).toEqual(['1 7001 segredo-da-ana-1', '3 7002 segredo-do-bruno-1'])
  expect(kept).toEqual(['3'])
  expect(await Promise.race([Promise.all([first, waiting]), nextTurn()])).toBeUndefined()
})

test('the key of a page changes when a customer leaves, not when a visitor logs in', () => {
  const { shell } = startPhone()
  const { result } = renderHook(useCustomerKey)
  const keys = [
    () => shell.login('ana'),
    () => shell.renewToken(),
    () => shell.login('bruno'),
    () => shell.logout(),
  ]
  expect(keys.map((change) => (act(change), result.current))).toEqual([0, 0, 1, 2])
})

type Shell = ReturnType<typeof startPhone>['shell']
