/** How much wider than high a box is that editors describe as "16:9"; a square where they don't say it so. */
export function ratioOf(text = '') {
  const [width, height] = text.split(':').map((side) => parseInt(side, 10))
  const ratio = Number(width) / Number(height)
  return Number.isFinite(ratio) && ratio > 0 ? ratio : 1
}
