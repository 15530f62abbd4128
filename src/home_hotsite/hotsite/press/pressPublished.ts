import type { ComponentData, Publication } from '../../../core/api'
import { extraParams, openOnce } from '../../../core/links'
import type { HotsiteStore } from '../../../listing'
import { publishedTarget } from './publishedTarget'

/** Opens what was pressed on the page, after telling the shell which campaign it belongs to, or that it is of none. */
export function pressPublished(page: HotsiteStore, item?: ComponentData | Publication | null) {
  if (!item) return
  const marks = extraParams({ ...item, chave: item.crmkey || item.crmKey || item.chave })
  openOnce(page, publishedTarget(item, page.state.sellerId), page.props.screenProps.configs, marks ?? {})
}
