/** A browser may have nothing to share with: the preview notes what was shared. */
export async function shareText(message: string) {
  window.shell.shared.push(message)
}
