import { Share } from 'react-native'
import { osName } from './os'

type More = { title?: string; address?: string }
let sheet: Promise<unknown> | undefined

/** Opens the system's sheet for sharing a text, one at a time. Android knows no address of its own: there it closes the text. */
export async function shareText(message: string, { title, address }: More = {}) {
  if (sheet) return
  const text = osName === 'ios' ? message : [message, address].filter(Boolean).join('\n')
  sheet = Share.share({ message: text, title, url: address })
  await sheet.finally(() => (sheet = undefined))
}
