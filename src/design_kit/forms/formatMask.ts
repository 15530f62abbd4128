const separators = '-./() '

/**
 * Lays digits over a mask such as "00000-000", where all but the separators stands for a digit.
 * A separator appears once a digit follows it. Text whose shape occurs in the mask stays as it is.
 */
export function formatMask(value: string, mask: string) {
  if (mask.includes(value.replace(/\d/g, '0'))) return value
  const digits = value.replace(/\D/g, '')
  let used = 0
  let text = ''
  for (const place of mask) {
    if (used === digits.length) break
    text += separators.includes(place) ? place : digits[used++]
  }
  return text
}
