import type { DirectoryEntry } from '../../core/api'
import { foldText } from '../../core/formats'

/** The entries whose name holds a text, whatever its accents and capitals. */
export const withName = (entries: DirectoryEntry[], text: string) =>
  entries.filter(({ name }) => foldText(name).includes(foldText(text)))
