import { Linking } from 'react-native'
import { checkLink } from './checkLink'

/** Opens a web address or a deep link. */
export async function openLink(link: string) {
  checkLink(link)
  await Linking.canOpenURL(link).catch(() => false)
  await Linking.openURL(link)
}
