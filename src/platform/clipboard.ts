/*
 * Copies to the device's clipboard; reading it gives a promise.
 */
import Clipboard from '@react-native-clipboard/clipboard'

export function copyText(text: string) {
  Clipboard.setString(text)
}

export const copiedText = () => Clipboard.getString()
