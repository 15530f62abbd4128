import { BrandManager } from '../brand'
import { readList, type ListSetting, type ScreenConfigs } from '../config'
import { orElse } from '../failures'
import { logIn } from '../session'
import { osName } from '../../platform/os'
import { leaveBreadcrumb } from './breadcrumb'
import { openDeeplink } from './openDeeplink'

/** The screen settings that decide how a link opens. */
export type LinkSettings = Partial<ScreenConfigs> & {
  deeplinkPath?: string
  finance_form_url?: string
  restricted_domains?: ListSetting
}

/** Opens a page of the store, or any deep link; restricted pages ask for login first. */
export async function openNavigationDeeplink(settings: LinkSettings | undefined, link = '') {
  const { finance_form_url: form, restricted_domains: restricted } = settings ?? {}
  const scheme = `${settings?.brand || BrandManager.brand}://`
  const place = form && link.includes(form) ? 'webview' : placeOf(settings)
  const deepLink = link.includes(scheme) ? link : `${scheme}${place}/${link}`

  leaveBreadcrumb('Calling deeplink', { url: deepLink })
  if (urlIsRestricted(deepLink, restricted) && !(await login())) return console.warn('Not logged! :-(')
  await openDeeplink(deepLink)
}

/** Where the shell shows a page of the store. An iPhone's tells the pages of a `Hotsite` from those of other screens. */
function placeOf({ module_name, deeplinkPath }: LinkSettings = {}) {
  const isOfHotsite = module_name === 'Hotsite' && (!deeplinkPath || deeplinkPath === 'Hotsite')
  return osName === 'ios' && !isOfHotsite ? 'default' : 'navigation'
}

/** Whether any of the domains, a list or a text with commas, occurs in the link. */
export const urlIsRestricted = (url: string, domains?: ListSetting) =>
  readList(domains).some((domain) => domain.trim() && url.includes(domain.trim()))

const login = () => orElse('An error occurred', false, () => logIn('FINANCE'))
