import { act, screen, waitFor } from '@testing-library/react-native'
import { queryCache } from '../src/basket/session/queryCache'
import { startPhone, type PhoneOptions } from './phone'

/** A phone on which baskets open, each over the earlier ones that are still there. */
export function startBaskets(options: PhoneOptions) {
  const phone = startPhone(options)
  let openings = 0
  const bringToFront = (place: number) =>
    act(() => phone.shell.emit('screenDidAppear', { screen_id: `Basket-${place}`, module_name: 'Basket' }))
  /** Opens a basket, but the event that its screen has appeared is missed. */
  function openUnheard(properties: object = { configs: {} }) {
    phone.open('Basket', properties)
    const place = ++openings
    return { ...screen, appear: () => bringToFront(place) }
  }
  function open(properties?: object) {
    const basket = openUnheard(properties)
    basket.appear()
    return basket
  }
  return {
    ...phone,
    open,
    openUnheard,
    /** Brings the newest basket to the front again. */
    appear: () => bringToFront(openings),
  }
}

/** Waits until all that the server-driven basket asked for is answered. */
export const idle = () => waitFor(() => expect(queryCache().isFetching() + queryCache().isMutating()).toBe(0))
