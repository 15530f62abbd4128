import { openDeeplink } from '../../core/links'
import { isWebAddress } from '../../platform/checkLink'
import { accountNavigation } from '../navigation'
import type { ChatMessage } from './ChatRecord'

const pictures = ['jpg', 'jpeg', 'tiff', 'png', 'gif', 'bmp', 'webp', 'heif']

/** Shows a picture within the account, and opens any other web address in the phone's browser. */
export function openAttachment(message: ChatMessage) {
  const { href = '' } = message.attachment ?? {}
  // `isSendingMessage` is only set on the customer's own new messages, which can hold nothing but pictures.
  const isPicture = message.isSendingMessage !== undefined || pictures.includes(href.split('.').at(-1) ?? '')
  if (isPicture) accountNavigation.push('ChatOffPhotoView', { images: [{ url: href }] })
  else if (isWebAddress(href)) void openDeeplink(href)
}
