import { showAlert } from '../../../platform/alert'
import type { Notice } from './refusals'

let isOpen = false
export const isNoticeOpen = () => isOpen

/** Tells why a step didn't come through. While one notice is open, others are dropped. */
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
    // The alert is gone by then.
    setTimeout(openBasket, 300)
  }
  showAlert('Sua cesta está cheia :)', message, [{ text: 'ver cesta', onPress: goToBasket }], options)
}
