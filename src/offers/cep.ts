/** A postal code as customers write it: "01310-100". */
export const maskCep = (digits: string) => digits.replace(/^(.{5})(?=.)/s, '$1-')

export const removeCepMask = (value?: string | number | null) => String(value ?? '').replace(/\D/g, '')

/** What a field for a postal code holds after a change, the hyphen set as the digits come. */
export function typeCep(typed: string, current: string) {
  if (typed.includes('.')) return current
  const digits = removeCepMask(typed).slice(0, 8)
  // A hyphen that the customer deletes stays away until the next digit.
  const isHyphenDue = digits.length === 5 && (typed.includes('-') || removeCepMask(current).length < 5)
  return isHyphenDue ? `${digits}-` : maskCep(digits)
}

export const isWholeCep = (text: string) => /^\d{5}-\d{3}$/.test(text)
