import { openLink } from '../../platform/links'
import { orElse } from '../failures'
import { addQueryParamsArray } from './urls'

/**
 * Opens a link as it is, with parameters given as "name=value"; the shell resolves deep links.
 * A link that can't be opened is only logged.
 */
export const openDeeplink = (link: string, parameters?: readonly string[] | null) =>
  orElse('An error occurred', undefined, () =>
    openLink(parameters?.length ? addQueryParamsArray(link, parameters) : link),
  )

/** Opens the app's page in the store, where customers review it. */
export const openStoreReviewLink = () =>
  orElse('openStoreReviewLink error', undefined, () =>
    openLink(globalThis.configManager.getProp('storeReviewAddress', 'linkAddress', '')),
  )
