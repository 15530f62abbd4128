let isOpen = false

/**
 * A browser may have no share sheet: the preview notes what was shared. For a moment further presses are ignored, as if
 * a phone's sheet covered the button.
 */
export async function shareText(message: string, { address }: { title?: string; address?: string } = {}) {
  if (isOpen) return
  isOpen = true
  setTimeout(() => (isOpen = false), 300)
  window.shell.shared.push([message, address].filter(Boolean).join('\n'))
}
