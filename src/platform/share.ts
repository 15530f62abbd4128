import { Share } from 'react-native'

/** Opens the system's sheet for sharing a text or a link. */
export async function shareText(message: string, title?: string) {
  await Share.share({ message, title })
}
