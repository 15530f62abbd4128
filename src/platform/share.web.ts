let isOpen = false

/** A browser may have nothing to share with: the preview notes what was shared. As on a phone, a sheet covers what opens it. */
export async function shareText(message: string, { address }: { title?: string; address?: string } = {}) {
  if (isOpen) return
  isOpen = true
  setTimeout(() => (isOpen = false), 300)
  window.shell.shared.push([message, address].filter(Boolean).join('\n'))
}
