/** What completes a typed e-mail address to the first fitting domain; empty when none fits or the address is whole. */
export function autoComplete(text: string, domains: readonly string[], separator: string) {
  const [name, typed, ...more] = text.toLowerCase().split(separator)
  if (!name || !typed || more.length || domains.includes(typed)) return ''
  return domains.find((domain) => domain.startsWith(typed))?.slice(typed.length) ?? ''
}
