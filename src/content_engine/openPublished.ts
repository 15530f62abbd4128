import { extraParams, openOnce, targetOf, type Opener } from '../core/links'
import type { BlockConfigs, PublishedItem } from './BlockProps'

/** Where an item leads that was pressed on the home, or on a page without a rule of its own. */
export const homeTarget = (item: PublishedItem) =>
  targetOf(item, ['coverUrl', 'linkUrl', 'link', 'url', 'linkurl', 'buttonUrl', 'buttonLink'])

/** Opens it, after telling the shell which campaign it belongs to. */
export const openPublished = (opener: Opener, item: PublishedItem, configs?: BlockConfigs) =>
  openOnce(opener, homeTarget(item), configs, extraParams(item))
