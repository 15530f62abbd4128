/** The texts that hold the term, whatever its case; none without a term. */
export function autoComplete(term: string | undefined, texts: readonly string[]) {
  if (!term) return []
  const [lower, upper] = [term.toLowerCase(), term.toUpperCase()]
  return texts.filter((text) => text.toLowerCase().includes(lower) || text.toUpperCase().includes(upper))
}
