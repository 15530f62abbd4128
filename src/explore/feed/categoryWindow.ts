const size = 3

/** Up to three categories from `offset` on, and the next offset. In time every category comes first once. */
export function categoryWindow<Category>(categories: readonly Category[], offset: number) {
  const count = categories.length
  const window = Array.from(
    { length: Math.min(size, count) },
    (_, place) => categories[(offset + place) % count]!,
  )
  // With a multiple of three categories, steps of three would always start with the same ones.
  return { window, next: ((offset + (count % size ? size : 1) - 1) % count) + 1 }
}
