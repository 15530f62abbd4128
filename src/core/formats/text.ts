/** Latin letters without their accents. */
export const removeAccentsFromString = (text: string) =>
  text
    .normalize('NFC')
    .replace(/[À-ÅÇ-ÏÑ-ÖÙ-Üà-åç-ïñ-öù-ü]/g, (letter) => letter.normalize('NFD').charAt(0))
    .replaceAll('Æ', 'A')
    .replaceAll('æ', 'a')

/** A text as searches compare it, whatever its accents and capitals. */
export const foldText = (text: string | null | undefined) => removeAccentsFromString(text ?? '').toLowerCase()

/** A department's title as its link writes it: "Eletro portáteis" becomes "eletro-portateis". */
export const formatDepartmentTitleForLink = (item: { title?: string | null } | null | undefined) =>
  foldText(item?.title).replaceAll(' ', '-')

export const changeAll = (pattern: RegExp, text: string, replacement: string) =>
  text.replace(new RegExp(pattern, `g${pattern.flags.replace('g', '')}`), replacement)

export const isValidEmail = (text: string | null | undefined) =>
  /^\w+(?:[.-]\w+)*@(?:\w+[.-])*\w+\.\w{2,3}$/.test(text ?? '')

/** The word for a count: "1 produto", "0 produtos". */
export const pluralize = (singular: string, plural: string, count: number) =>
  count === 1 ? singular : plural
