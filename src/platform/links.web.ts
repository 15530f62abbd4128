import { checkLink } from './checkLink'

export async function openLink(link: string) {
  checkLink(link)
  window.shell.openLink(link)
}
