import { checkLink } from './checkLink'

/** The preview's phone notes every link, whatever app it is for. */
export const canOpenLink = async (_link: string) => true

export async function openLink(link: string) {
  checkLink(link)
  window.shell.openLink(link)
}
