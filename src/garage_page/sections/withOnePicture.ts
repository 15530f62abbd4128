/** The sizes of a published picture, the one that this page likes best first. */
const sizes = ['big', 'medium', 'small', 'large', 'extralarge']

/** Leaves a published picture only the size that shows here. */
export function withOnePicture<Component extends object>(component: Component) {
  const given = new Map(Object.entries(component) as [string, unknown][])
  const shown = sizes.find((size) => given.get(size))
  return Object.fromEntries(
    [...given].filter(([field]) => field === shown || !sizes.includes(field)),
  ) as Component
}
