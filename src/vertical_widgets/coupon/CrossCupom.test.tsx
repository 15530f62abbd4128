import { act, fireEvent, screen, waitFor } from '@testing-library/react-native'
import { createRef } from 'react'
import { Alert } from 'react-native'
import { startPhone, world } from '../../../testing/phone'
import { CrossCupom, type CouponHandle } from './CrossCupom'

function drawCoupon(coupon: string) {
  const phone = startPhone()
  const ref = createRef<CouponHandle>()
  const host = {
    cartEndpoint: `${world}/cart/cart`,
    getCartId: async () => 'meu',
    getLastCoupon: jest.fn(async () => ''),
    setLastCoupon: jest.fn(),
    logCouponActivated: jest.fn(),
    resolveLogin: jest.fn(),
  }
  phone.draw(<CrossCupom ref={ref} data={{ coupon }} {...host} />)
  const press = async () => fireEvent.press(await screen.findByText('APLICAR'))
  return { ...phone, ...host, ref, press }
}

test('a visitor logs in on the card, which then goes into the cart as it was published', async () => {
  const { press, requests, ref, ...host } = drawCoupon('casa10')
  await press()
  expect(await screen.findByText('APLICADO')).toBeOnTheScreen()
  expect(host.resolveLogin).toHaveBeenCalledWith('7001', expect.any(String))
  expect((await requests()).at(-1)).toMatchObject({ method: 'PUT', path: '/cart/cart/meu/coupon/casa10' })
  expect([host.setLastCoupon, host.logCouponActivated].map(({ mock }) => mock.calls)).toEqual([
    [['casa10']],
    [['casa10']],
  ])
  host.getLastCoupon.mockResolvedValue('VOLTE30')
  act(() => ref.current?.couponChanged('VOLTE30'))
  expect(await screen.findByText('APLICAR')).toBeOnTheScreen()
})

test('without an answer a coupon can’t be applied now, and it can be applied again', async () => {
  const say = jest.spyOn(Alert, 'alert').mockImplementation()
  const { press, setLastCoupon } = drawCoupon('CASA10')
  const ask = globalThis.fetch
  globalThis.fetch = async () => {
    throw new TypeError('Network request failed')
  }
  await press()
  await waitFor(() =>
    expect(say.mock.calls.map(([, said]) => said)).toEqual([expect.stringContaining('agora')]),
  )
  globalThis.fetch = ask
  await press()
  await waitFor(() => expect(setLastCoupon).toHaveBeenCalledWith('CASA10'))
  say.mockRestore()
})
