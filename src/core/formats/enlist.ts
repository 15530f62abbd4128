/** Texts as a sentence lists them: "A, B e C". */
export const enlist = (texts: readonly string[]) => texts.join(', ').replace(/^(.*), /s, '$1 e ')

export const enlistMap = (record: Readonly<Record<string, string | number>>) =>
  enlist(Object.entries(record).map(([key, value]) => `${key} ${value}`))
