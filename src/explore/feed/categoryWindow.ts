const size = 3

/** Three categories, fewer where there are no more, and where the next ones start: each comes first in its turn. */
export function categoryWindow<Category>(categories: readonly Category[], offset: number) {
  const count = categories.length
  const window = Array.from(
    { length: Math.min(size, count) },
    (_, place) => categories[(offset + place) % count]!,
  )
  // Steps of three would pass some by for ever where their number is a multiple of it.
  return { window, next: ((offset + (count % size ? size : 1) - 1) % count) + 1 }
}
