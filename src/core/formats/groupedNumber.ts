/** A number as Brazilians write it, rounded to the decimals: 1234.5 becomes "1.234,50". What is no number counts as 0. */
export function groupedNumber(value: number, decimals: number, thousands = '.', decimal = ',') {
  const [whole = '', fraction] = Math.abs(value || 0)
    .toFixed(decimals)
    .split('.')
  const grouped = whole.replace(/\B(?=(\d{3})+$)/g, thousands)
  return (value < 0 ? '-' : '') + grouped + (fraction ? decimal + fraction : '')
}
