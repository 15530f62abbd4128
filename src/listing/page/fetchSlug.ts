/*
 * Picks one source for the page: a pushed link, the screen's own address, or the record the screen
 * was opened with. Links go to the back end through `ask`, and the answers of both ways pass
 * through `readSlug`.
 */
import { VelkorService, type SlugResult } from '../../core/api'
import { containsBrandDomain, isSearchURL } from '../../core/links'
import { replaceSpecialChars } from '../../core/listing_rules'
import type { HotsitePage } from '../state/HotsitePage'
import { readSlug } from './readSlug'

/** A resolved page, or the back end's reply with its `status`. */
export type ResolvedPage = SlugResult & { slugCurrentLink?: string }

/** Finds out what a screen shows. One redirect within the brand's own site is followed. */
export async function fetchSlug(hotsite: HotsitePage): Promise<ResolvedPage | undefined> {
  const { brand_name: brandName } = hotsite.props.screenProps.configs
  const page = await resolve(hotsite)
  const isRedirect = page?.type === 'redirect' && page.redirectTo && brandName
  // The second answer is returned unchecked, so a chain of redirects stops there. It also carries
  // no `slugCurrentLink`.
  return isRedirect && containsBrandDomain(page.redirectTo, brandName) ? ask(page.redirectTo ?? '') : page
}

async function ask(link: string): Promise<ResolvedPage | undefined> {
  const page = await new VelkorService('hotsite').fetchSlug(link)
  return page && readSlug(page)
}

async function resolve({ props, state }: HotsitePage): Promise<ResolvedPage | undefined> {
  const { slugURL, slug } = props.screenProps
  const pushed = props.navigation?.state?.params
  if (pushed?.fetchSlug) {
    const { item, link } = pushed
    // A pushed item wins over `link` even when it has no address; the text is then empty.
    const slugCurrentLink = replaceSpecialChars((item ? item.link || item.linkUrl : link) ?? '')
    const page = await ask(slugCurrentLink)
    return page && { ...page, slugCurrentLink }
  }
  // On a search address, `requestParams.slugUrl` takes precedence if set.
  const path = (isSearchURL(slugURL) && state.requestParams?.slugUrl) || slugURL
  if (path) return ask(path)
  return readSlug(slug)
}
