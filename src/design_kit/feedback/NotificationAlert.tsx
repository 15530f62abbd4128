import { showAlert, type AlertButton, type AlertOptions } from '../../platform/alert'
import { useTurnsVisible } from './useTurnsVisible'

/** Draws nothing: shows the system's dialog each time `visible` turns true. */
export function NotificationAlert({
  visible = false,
  title,
  body,
  buttons,
  options,
}: NotificationAlertProps) {
  useTurnsVisible(visible, () => showAlert(title, body, buttons, options))
  return null
}
type NotificationAlertProps = {
  visible?: boolean
  title: string
  body?: string
  buttons?: AlertButton[]
  options?: AlertOptions
}
