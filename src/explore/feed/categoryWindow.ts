const size = 3

/** Three categories in turn, and where the next three start; all of them where there are no more. */
export function categoryWindow<Category>(categories: readonly Category[], offset: number) {
  if (categories.length <= size) return { window: [...categories], next: offset }
  let place = offset
  const window = Array.from({ length: size }, () => {
    if (place >= categories.length) place = 0
    return categories[place++]!
  })
  return { window, next: place }
}
