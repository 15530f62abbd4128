import { Share } from 'react-native'
import { osName } from './os'

type More = { title?: string; address?: string }
let sheet: Promise<unknown> | undefined

/**
 * Opens the system's share sheet, one at a time. Some phones never report that it was closed, so it counts as open for a
 * second at most. Android takes no separate address: there it ends the text.
 */
export async function shareText(message: string, { title, address }: More = {}) {
  if (sheet) return
  const text = osName === 'ios' ? message : [message, address].filter(Boolean).join('\n')
  const moment = new Promise((resolve) => setTimeout(resolve, 1000))
  sheet = Promise.race([Share.share({ message: text, title, url: address }), moment])
  await sheet.finally(() => (sheet = undefined))
}
