import { act, renderHook, waitFor } from '@testing-library/react-native'
import { ToastAndroid } from 'react-native'
import { startPhone } from '../../../testing/phone'
import { appEvents } from '../events'
import { announceSaved, useFavourites } from '.'

const product = {
  prodId: '1291000',
  productSku: '12910001',
  name: 'Caneca',
  price: 'R$ 10,00',
  stock: 'true',
}

async function hearts() {
  const phone = startPhone({ customer: 'ana' })
  const { result } = renderHook(() => useFavourites('hotsite'))
  const press = (one = product) => act(async () => void result.current.toggle(one))
  const changes = async () =>
    (await phone.requests()).flatMap(({ method, path }) =>
      path.includes('/wishlist/') ? `${method} ${path}` : [],
    )
  return { ...phone, press, changes, isFavourite: () => result.current.isFavourite(product) }
}

test('a heart changes at once, and the wishlist is updated, for saving and for removing', async () => {
  const { press, changes, isFavourite } = await hearts()
  await press()
  expect(isFavourite()).toBe(true)
  await waitFor(async () => expect(await changes()).toEqual(['POST /wishlist/wishlist/product']))
  // The heart takes the next press once the wishlist has answered.
  await waitFor(async () => {
    await press()
    expect(isFavourite()).toBe(false)
  })
  await waitFor(async () => expect((await changes())[1]).toBe('DELETE /wishlist/wishlist/product/12910001'))
})

test('a refused change is undone with a message, whatever was pressed meanwhile', async () => {
  const told = jest.spyOn(ToastAndroid, 'show')
  const { press, changes, isFavourite, breakBackEnd, holdBackEnd } = await hearts()
  await breakBackEnd({ match: 'POST /wishlist', status: 500 })
  const answer = holdBackEnd('POST /wishlist')
  await press()
  await press()
  expect(isFavourite()).toBe(true)
  answer()
  await waitFor(() => expect(isFavourite()).toBe(false))
  expect(await changes()).toHaveLength(1)
  expect(told).toHaveBeenCalledTimes(1)
})

test('the hearts of other lists follow', async () => {
  const { press, isFavourite } = await hearts()
  const other = renderHook(() => useFavourites())
  const follows = () => other.result.current.isFavourite(product)
  await press()
  await waitFor(() => expect(follows()).toBe(true))
  await press()
  expect(isFavourite()).toBe(false)
  await waitFor(() => expect(follows()).toBe(false))
})

test('a heart removes the variation that was saved, even on another screen', async () => {
  const { press, changes, isFavourite } = await hearts()
  act(() => announceSaved(product.prodId, true, '12910002'))
  await press()
  expect(isFavourite()).toBe(false)
  await waitFor(async () => expect(await changes()).toEqual(['DELETE /wishlist/wishlist/product/12910002']))
})

test('a late answer marks no favourite for the next customer', async () => {
  const { press, isFavourite, shell, holdBackEnd, changes } = await hearts()
  const answer = holdBackEnd('POST /wishlist')
  await press()
  act(() => shell.login('bruno'))
  answer()
  await waitFor(async () => expect(await changes()).toHaveLength(1))
  // A later request is answered later: after this one, the held answer has arrived too.
  await act(async () => {
    await changes()
  })
  expect(isFavourite()).toBe(false)
})

test('a product that leaves the list of favourites loses its heart', async () => {
  const { press, isFavourite } = await hearts()
  await press()
  act(() => appEvents.emit('productRemovedFromWishlist', { prodId: product.prodId }))
  expect(isFavourite()).toBe(false)
})
