import type { AlertButton, AlertOptions } from './alert'
import { onBackKey } from './backKey'

/** A browser has no dialog of the system's: this one looks like a phone's. */
export function showAlert(
  title: string,
  message?: string,
  buttons: AlertButton[] = [{ text: 'OK' }],
  { cancelable = false, onDismiss }: AlertOptions = {},
) {
  // A double press may come before the first dialog covers the button: the same dialog isn't opened twice.
  const words = JSON.stringify([title, message])
  if ([...document.querySelectorAll('dialog')].some(({ dataset }) => dataset.words === words)) return
  const dialog = document.createElement('dialog')
  dialog.style.cssText =
    'width:280px;padding:24px 24px 12px;border:0;border-radius:4px;box-shadow:0 8px 32px #0005;font:16px Roboto,sans-serif'
  dialog.dataset.words = words
  const heading = document.createElement('b')
  heading.textContent = title
  const text = document.createElement('p')
  text.textContent = message ?? ''
  text.style.cssText = 'margin:12px 0 20px;color:#555;line-height:1.4'
  const actions = document.createElement('div')
  actions.style.cssText = 'display:flex;flex-wrap:wrap-reverse;justify-content:flex-end;gap:8px'
  const close = () => {
    backKey.remove()
    dialog.remove()
  }
  /** One answer closes it, and none comes after that. */
  const answer = (run?: () => void) => {
    if (!dialog.isConnected) return
    close()
    run?.()
  }
  const cancel = () => {
    if (cancelable) answer(onDismiss)
  }
  const backKey = onBackKey(() => {
    cancel()
    return true
  })
  actions.append(...buttons.map((button) => action(button, answer)))
  dialog.oncancel = (event) => {
    event.preventDefault()
    cancel()
  }
  dialog.append(heading, text, actions)
  document.body.append(dialog)
  dialog.showModal()
}

function action({ text, onPress }: AlertButton, answer: (run?: () => void) => void) {
  const button = document.createElement('button')
  button.textContent = text
  button.style.cssText =
    'padding:10px 8px;border:0;background:none;color:#00796b;font:500 14px Roboto,sans-serif;text-transform:uppercase'
  button.onclick = () => answer(onPress)
  return button
}
