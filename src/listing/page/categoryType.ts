import { TessikService, type SlugResult } from '../../core/api'
import { BrandManager } from '../../core/brand'

/** The type of a page by its own record: a top-level category is a department, unless removable filters narrow it. */
export const ownCategoryType = ({ type = '', breadcrumb }: SlugResult, hasRemovableFilter: boolean) =>
  type === 'category' && breadcrumb?.length === 1 && !hasRemovableFilter ? 'department' : type

/** The type that decides whether a page lists products: editors may turn a category into a department without any. */
export async function getCategoryType(page: SlugResult, hasRemovableFilter: boolean) {
  const { url = '' } = page
  const type = ownCategoryType(page, hasRemovableFilter)
  const isPlain = !url.includes('/categoria/') && !url.includes('/marca/')
  if (isPlain || type !== (page.type ?? '')) return type

  const path = BrandManager.brandName + url.replace('/categoria/', '/category/').replace('/marca/', '/brand/')
  const published = await new TessikService('hotsite').fetchPublication(`zembaconfig/${path}`)
  const view = published?.component?.viewType
  if (typeof view !== 'string' || !Array.isArray(published?.page) || !published.page.includes(path))
    return type
  if (view.includes('Sem vitrine')) return 'subdepartment'
  return view.includes('Com vitrine') ? 'department' : type
}
