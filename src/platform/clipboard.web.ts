/**
 * Keeps copied text on the preview's phone, not in the browser's clipboard.
 */
export function copyText(text: string) {
  window.shell.clipboard = text
}

export const copiedText = async () => window.shell.clipboard
