/** What a flag says of a discount text such as "15%": small ones only as "baixou", none as nothing. */
export function discountOf(text: string | null | undefined) {
  const percent = Number.parseInt(text ?? '', 10)
  if (!text || !percent) return undefined
  return percent >= 5 ? { label: text, isPercentage: true } : { label: 'baixou', isPercentage: false }
}
