/** A list in the settings, which may also be written as one text with commas. */
export type ListSetting = string | readonly string[] | null

export function readList(setting: ListSetting | undefined, fallback: readonly string[] = []) {
  const list = setting || fallback
  return typeof list === 'string' ? list.split(',').map((entry) => entry.trim()) : list
}
