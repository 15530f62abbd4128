/** Width to height of a ratio such as "16:9"; 1 for any other text. */
export function ratioOf(text = '') {
  const [width, height] = text.split(':').map((side) => parseInt(side, 10))
  const ratio = Number(width) / Number(height)
  return Number.isFinite(ratio) && ratio > 0 ? ratio : 1
}
