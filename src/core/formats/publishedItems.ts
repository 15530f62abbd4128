type Item = { type?: string; title?: string; titleBanner?: unknown; children?: Item[] | null }
type Publication<Child> = { component?: { children?: Child[] | null } | null }

/** The items of a grid or carousel. Where each child only wraps an item, the item takes over its title. */
export function getNestedItems<Child extends Item>(publication: Publication<Child> | null | undefined) {
  const children = publication?.component?.children
  if (!children?.length) return null
  const isNested = children.length > 1 && children.slice(0, 2).every((child) => child.children?.length)
  return isNested ? children.flatMap(unwrap) : children
}

function unwrap<Child extends Item>({ children, title, titleBanner }: Child) {
  const [item] = children ?? []
  return item ? [{ ...item, title, ...(titleBanner ? { titleBanner } : {}) } as Child] : []
}

export const allItemsAreProduct = (items: readonly Item[] | null | undefined) =>
  Boolean(items?.length && items.every(({ type }) => type === 'zemba-product'))
