import { Alert, type AlertOptions } from 'react-native'

export type { AlertOptions }
export type AlertButton = { text: string; onPress?: () => void; style?: 'default' | 'cancel' | 'destructive' }

/** The system's dialog with a question or a message. */
export function showAlert(
  title: string,
  message?: string,
  buttons: AlertButton[] = [{ text: 'OK' }],
  options?: AlertOptions,
) {
  Alert.alert(title, message, buttons, options)
}
