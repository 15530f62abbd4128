import { showAlert } from '../../../platform/alert'
import type { Notice } from './refusals'

let isOpen = false
export const isNoticeOpen = () => isOpen

/** Tells why a change of the basket failed. While one alert is open, further ones are dropped. */
export function tellNotice({ message, isBasketFull }: Notice, openBasket: () => void) {
  if (isOpen) return
  isOpen = true
  const close = () => {
    isOpen = false
  }
  const options = { cancelable: false, onDismiss: close }
  if (!isBasketFull) return showAlert('', message, [{ text: 'ok', onPress: close }], options)
  const goToBasket = () => {
    close()
    // Waits until the alert has closed.
    setTimeout(openBasket, 300)
  }
  showAlert('Sua cesta está cheia :)', message, [{ text: 'ver cesta', onPress: goToBasket }], options)
}
