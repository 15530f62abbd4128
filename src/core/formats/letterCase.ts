export const firstCapitalLetter = (text: string) => text.charAt(0).toUpperCase() + text.slice(1)

export function transformText(text: string, kind?: string) {
  if (kind === 'uppercase') return text.toUpperCase()
  return kind === 'lowercase' ? text.toLowerCase() : text
}
