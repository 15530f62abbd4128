/** A browser may have nothing to share with: the preview notes what was shared. */
export async function shareText(message: string, { address }: { title?: string; address?: string } = {}) {
  window.shell.shared.push([message, address].filter(Boolean).join('\n'))
}
