/*
 * Decides how a navigation is drawn without drawing anything. A lone container is judged by how
 * many items it has and whether they are products; whatever that leaves undecided falls through to
 * the view type. An undefined result means that there is nothing to draw.
 */
import type { ComponentData } from '../../../core/api'
import { allItemsAreProduct, getNestedItems } from '../../../core/formats'

type NavigationLook =
  | { look: 'banner' | 'gallery' }
  | { look: 'carousel' | 'products' | 'offers'; title?: string; items: ComponentData[] }
  | { look: 'grid'; title?: string; items: ComponentData[]; columns: number }

/** How a published navigation is drawn: by the number of its items, else by the view that editors chose. */
export function navigationLook(component: ComponentData): NavigationLook | undefined {
  const [container, ...others] = component.children ?? []
  if (container && !others.length) {
    // The first child's fields override those of the item that wraps it.
    const items = (container.children ?? []).map((item) => ({ ...item, ...item.children?.[0] }))
    const { length } = items
    if (!length) return { look: 'banner' }
    const areProducts = allItemsAreProduct(items)
    // These counts come before the test for offers: five products become a products carousel, four
    // become offers.
    if ([3, 5, 7].includes(length))
      return { look: areProducts ? 'products' : 'carousel', title: component.title, items }
    if (areProducts) return { look: 'offers', items }
    if (container.type?.toLowerCase() === 'zemba-navigation') {
      const title = container.title || (container.navigationTitle as string | undefined)
      // Six items stand in three columns, four in two.
      return { look: 'grid', title, items, columns: length % 3 ? 2 : 3 }
    }
  }
  const view = String(component.viewType ?? '').toLowerCase()
  if (view === 'fullslideshow') return { look: 'gallery' }
  return view === 'grid' ? gridLook(component) : undefined
}

function gridLook(component: ComponentData): NavigationLook | undefined {
  const items = getNestedItems({ component })
  if (!items) return undefined
  if (allItemsAreProduct(items)) return { look: 'offers', items }
  if (component.children?.length === 1 && items.length === 1) return { look: 'banner' }
  // Matters only when the count is no multiple of three: two items give one column, four give two.
  const few = items.length > 2 ? 2 : 1
  return { look: 'grid', items, columns: items.length % 3 ? few : 3 }
}
