/** Cuts a text around the first place where it holds the term, whatever the case: before, the place, after. */
export function markTerm(text: string, term = ''): [before: string, found: string, after: string] {
  const start = text.toLowerCase().indexOf(term.toLowerCase())
  if (!term || start < 0) return [text, '', '']
  const end = start + term.length
  return [text.slice(0, start), text.slice(start, end), text.slice(end)]
}
