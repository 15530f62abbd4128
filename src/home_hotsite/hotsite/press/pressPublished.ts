import { extraParams } from '../../../core/links'
import { AppContext } from '../../../core/shell'
import { HotsiteService, type HotsiteStore } from '../../../listing'
import { publishedTarget, type Pressed } from './publishedTarget'

/** Opens what was pressed on the page, after telling the shell which campaign it belongs to. */
export function pressPublished(page: HotsiteStore, item?: Pressed | null) {
  if (!item) return
  const { crmkey, crmKey, chave } = item as { crmkey?: string; crmKey?: string; chave?: string }
  AppContext.setExternalParameters(extraParams({ ...item, chave: crmkey || crmKey || chave }) ?? {}, true)

  const target = publishedTarget(item, page.state.sellerId)
  if (!target) return
  if ('product' in target) openProductOfPage(page, target.product)
  else HotsiteService.openNavigationDeepLink(page, target.link)
}

/** Opens a product that the page shows, sold by the page's seller where it has one. */
export function openProductOfPage(page: HotsiteStore, productId: string, parameters: string[] = []) {
  const { sellerId } = page.state
  HotsiteService.openProductPage(page, productId, [
    ...(sellerId ? [`sellerId=${sellerId}`] : []),
    ...parameters,
  ])
}
