import { Share } from 'react-native'
import { osName } from './os'

type More = { title?: string; address?: string }
let sheet: Promise<unknown> | undefined

/**
 * Opens the system's sheet for sharing a text, once for presses that follow at once. Some phones never tell that it was
 * left. Android knows no address of its own: there it closes the text.
 */
export async function shareText(message: string, { title, address }: More = {}) {
  if (sheet) return
  const text = osName === 'ios' ? message : [message, address].filter(Boolean).join('\n')
  const moment = new Promise((resolve) => setTimeout(resolve, 1000))
  sheet = Promise.race([Share.share({ message: text, title, url: address }), moment])
  await sheet.finally(() => (sheet = undefined))
}
