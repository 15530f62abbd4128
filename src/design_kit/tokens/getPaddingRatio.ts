/** The height of a "w:h" ratio in percent of its width: "16:9" gives "56.25%". */
export function getPaddingRatio(ratio = ''): `${number}%` | '0' {
  const [width = NaN, height = NaN] = ratio.split(':').map(Number)
  const share = (height / width) * 100
  return Number.isFinite(share) ? `${share}%` : '0'
}
