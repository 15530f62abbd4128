export function copyText(text: string) {
  window.shell.clipboard = text
}
