import { Linking } from 'react-native'
import { checkLink } from './checkLink'

/** Whether the phone has an app for a link. */
export const canOpenLink = (link: string) => Linking.canOpenURL(link).catch(() => false)

/** Opens a web address or a deep link. */
export async function openLink(link: string) {
  checkLink(link)
  await canOpenLink(link)
  await Linking.openURL(link)
}
