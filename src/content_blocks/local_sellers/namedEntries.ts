import type { DirectoryEntry } from '../../core/api'

/** What the directory answered, as far as it can be listed. It rejects where there was no answer. */
export function namedEntries(answer: DirectoryEntry[] | null | undefined) {
  if (answer === null) throw new Error('sem resposta das lojas locais')
  return Array.isArray(answer) ? answer.filter((one: DirectoryEntry | null) => one?.name) : []
}
