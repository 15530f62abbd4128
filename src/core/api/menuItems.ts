import type { ComponentData, Publication } from './publishedContent'

/** A group of the department menu with its entries. */
export type MenuSection = { item: ComponentData; key?: string; title?: string; data: ComponentData[] }

/** The menu's groups that have entries; each entry's type is its group's title. */
export function menuItems({ component }: Publication): MenuSection[] {
  if (!component?.children) throw new Error('Menu sem seções')
  return component.children.flatMap((item) => {
    const { _id: key, title } = item
    const data = named(item.children).map((child) => ({ ...child, type: title }))
    return data.length ? { item, key, title, data } : []
  })
}

/** Without entries that have no title, on each level: nobody could tell where they lead. */
const named = (entries: ComponentData[] = []): ComponentData[] =>
  entries
    .filter(({ title }) => title)
    .map((entry) => (entry.children ? { ...entry, children: named(entry.children) } : entry))
