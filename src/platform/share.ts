import { Share } from 'react-native'
import { osName } from './os'

type More = { title?: string; address?: string }

/** Opens the system's sheet for sharing a text. Android knows no address of its own: there it closes the text. */
export async function shareText(message: string, { title, address }: More = {}) {
  const text = osName === 'ios' ? message : [message, address].filter(Boolean).join('\n')
  await Share.share({ message: text, title, url: address })
}
