import { shallow } from 'zustand/shallow'
import type { ListRow } from './listRows'

/** The new rows, where each unchanged one is the old record, so that it isn't rendered again. */
export function keepRows(before: readonly ListRow[], now: readonly ListRow[]) {
  const known = new Map(before.map((row) => [row.key, row]))
  return now.map((row) => {
    const old = known.get(row.key)
    return old && (shallow(old, row) || JSON.stringify(old) === JSON.stringify(row)) ? old : row
  })
}
