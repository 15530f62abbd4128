import { Alert } from 'react-native'

export type AlertButton = { text: string; onPress?: () => void; style?: 'default' | 'cancel' | 'destructive' }

/** The system's dialog with a question or a message. */
export function showAlert(title: string, message?: string, buttons: AlertButton[] = [{ text: 'OK' }]) {
  Alert.alert(title, message, buttons)
}
