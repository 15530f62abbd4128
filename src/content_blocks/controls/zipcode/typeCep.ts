/** What a field for a postal code holds after a change: "01310-100", the hyphen set as the digits come. */
export function typeCep(typed: string, current: string) {
  if (typed.includes('.')) return current
  const digits = digitsOf(typed).slice(0, 8)
  const [start, end] = [digits.slice(0, 5), digits.slice(5)]
  // A hyphen that the customer deletes stays away until the next digit.
  const isHyphenDue = digits.length === 5 && (typed.includes('-') || digitsOf(current).length < 5)
  return end || isHyphenDue ? `${start}-${end}` : start
}

export const isWholeCep = (text: string) => /^\d{5}-\d{3}$/.test(text)

const digitsOf = (text: string) => text.replace(/\D/g, '')
