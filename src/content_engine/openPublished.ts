import { extraParams, openNavigationDeeplink, tellCampaign } from '../core/links'
import type { BlockConfigs, PublishedItem } from './BlockProps'

const linkFields = ['coverUrl', 'linkUrl', 'link', 'url', 'linkurl', 'buttonUrl', 'buttonLink'] as const

/** Where a published item leads: the first link that it has. */
export function linkOf(item: PublishedItem) {
  const links = linkFields.map((field) => item[field])
  return links.find((link): link is string => typeof link === 'string' && link !== '')
}

/** Opens what was pressed on a published page, after telling the shell which campaign it belongs to. */
export function openPublished(item: PublishedItem, configs?: BlockConfigs) {
  tellCampaign(extraParams(item))
  const link = linkOf(item)
  if (link) void openNavigationDeeplink(configs, link)
}
