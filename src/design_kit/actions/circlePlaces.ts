type Circle = { start: number; radius: number; step: number; reverse: boolean }

/** How far from their button the items of an open menu stand. Those that find no room stay on it. */
export function circlePlaces(count: number, { start, radius, step, reverse }: Circle) {
  const placed = 360 / count < radius ? 360 / radius : count
  const between = step || 360 / placed
  return Array.from({ length: count }, (_item, index) => {
    if (index >= placed) return { left: 0, top: 0 }
    const angle = ((start - 90 + between * index) * Math.PI) / 180
    return { left: radius * Math.cos(angle) * (reverse ? -1 : 1), top: radius * Math.sin(angle) }
  })
}
