import { TessikService, type PagePublications, type SlugResult } from '../../core/api'
import { readList } from '../../core/config'
import type { HotsiteConfigs } from '../settings'
import type { HotsitePage } from '../state/HotsitePage'

type Store = {
  hotsite: HotsitePage
  slugResult: SlugResult
  brand_name?: string
  configs: HotsiteConfigs
  categoryType: string
  url?: string
}
/** The publications of a page, and the name of the store that it is, where it is one. */
export type StorePublications = { page: PagePublications | null; storeInStoreName?: string }

/** The publications of a seller's page: those of its own store where editors gave it one. */
export async function setupStoreInStoreHotsites(store: Store): Promise<StorePublications> {
  const { hotsite, slugResult, brand_name: brandName, configs, categoryType, url } = store
  const run = hotsite.loads.current('page')
  const content = new TessikService('hotsite')
  const name = (slugResult.url ?? '').replace('/lojista/', '').replace(/\?.*/s, '')
  const key = [slugResult.type, name, configs.store_in_store_path || 'category'].join('/')
  const settings = (await content.fetchPublication(`zembaconfig/${brandName}/${key}`))?.component
  const types = readList(configs.store_in_store_types, ['Lojista - Beleza', 'Lojista Especial'])
  const isStore = types.includes(String(settings?.viewType ?? ''))
  const page = isStore
    ? await content.fetchHotsitePublications(key, categoryType, { ...slugResult, url: key })
    : await content.fetchHotsitePublications(url, categoryType, slugResult)
  const storeInStoreName = isStore ? name : undefined
  run.write({ sellerId: settings?.forceSellerId === 'sim' ? slugResult.id : null, storeInStoreName })
  return { page, storeInStoreName }
}
