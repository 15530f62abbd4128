import { ToastAndroid } from 'react-native'
import { openBasketStore } from '../../../testing/basketStore'
import { basketStore } from '../store/basketStore'
import { hideModalAction } from '../store/modal'
import { showPrimeContent } from './showPrime'

afterEach(() => jest.restoreAllMocks())

test('the subscription is offered only with its text, and can be retried if that fails to load', async () => {
  jest.spyOn(console, 'warn').mockImplementation()
  const tell = jest.spyOn(ToastAndroid, 'show').mockImplementation()
  const { breakBackEnd } = openBasketStore({ customer: 'fabio', brand: 'ovra' })
  const isOpen = () => basketStore.getState().modal.visibility
  await breakBackEnd({ match: '/tessik-api/', status: 503, times: 1 })
  await showPrimeContent()
  expect(isOpen()).toBe(false)
  expect(tell).toHaveBeenCalledTimes(1)
  await showPrimeContent()
  expect(isOpen()).toBe(true)
  basketStore.dispatch(hideModalAction())
})
