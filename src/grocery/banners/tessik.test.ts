import { startPhone } from '../../../testing/phone'
import { createGroceryStore } from '../store/groceryStore'
import { tessikGet } from './tessikRequests'

test('places of one screen are asked for beside each other, and keep what each has', async () => {
  const phone = startPhone({ brand: 'ovra' })
  const store = createGroceryStore()
  const component = { type: 'TUK-Single-Banner', height: 100 }
  await phone.breakBackEnd({
    match: 'mercado/mercados?v=1.1',
    body: { top: { component }, end: { component } },
  })
  const ask = (position: string) => store.dispatch(tessikGet({ typeScreen: 'mercados', position }))
  await Promise.all(['top', 'end', 'middle'].map(ask))
  // Nothing is told of the customer.
  expect((await phone.requests()).map(({ query }) => query)).toEqual(Array(3).fill({ v: '1.1' }))
  expect(store.getState().tessik).toEqual({ mercados: { top: component, end: component, middle: undefined } })
})

test('nothing published is no failure', async () => {
  const phone = startPhone({ brand: 'ovra' })
  const store = createGroceryStore()
  const ask = () => store.dispatch(tessikGet({ typeScreen: 'mercados', position: 'top' }))
  await phone.breakBackEnd({ match: 'mercado/mercados', status: 404, times: 1 })
  await ask()
  expect(store.getState().dialogs.open).toEqual([])
  await phone.breakBackEnd({ match: 'mercado/mercados', status: 500, times: 1 })
  await ask()
  expect(store.getState().dialogs.open).toHaveLength(1)
})
