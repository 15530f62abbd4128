type Point = readonly [x: number, y: number]

/** The corners of a five-pointed star that is one unit wide. */
const star = Array.from({ length: 10 }, (_corner, index): Point => {
  const radius = index % 2 ? 0.235 : 0.5257
  const angle = (index * Math.PI) / 5
  return [0.5 + radius * Math.sin(angle), 0.55 - radius * Math.cos(angle)]
})

/** What of a shape lies left of an upright cut. */
const leftOf = (shape: Point[], cut: number) =>
  shape.flatMap(([x, y], index): Point[] => {
    const [fromX, fromY] = shape.at(index - 1)!
    const inside: Point[] = x <= cut ? [[x, y]] : []
    if (x <= cut === fromX <= cut) return inside
    return [[cut, fromY + ((y - fromY) * (cut - fromX)) / (x - fromX)], ...inside]
  })

/** The drawing of so many stars in a row; the last one may be a part of a star. */
export function starShapes(count: number, size: number, spacing: number) {
  const place = (index: number) => index * (size + spacing)
  return Array.from({ length: Math.ceil(count) }, (_star, index) => {
    const corners = leftOf(star, count - index)
    return `M${corners.map(([x, y]) => `${round(place(index) + x * size)} ${round(y * size)}`).join('L')}z`
  }).join('')
}

const round = (length: number) => Math.round(length * 100) / 100
