import { BrandManager } from '../brand'
import { extractHotsiteURL } from '../links'
import { tracked } from './tracked'
import type { TrackedScreen } from './trackedScreen'

/** How every page's report names what the app's screens are built on. */
export const screenPlatform = 'react-native'

/** What the name of every page begins with: "PILO:". */
export const brandPrefix = (brand?: string | null, unknown = 'APP?') => `${brand?.toUpperCase() || unknown}:`

/** The name of a screen's page, made of its path: "PILO:Categoria:celulares". */
export const getPageName = (screen: TrackedScreen) => tracked('getPageName error===>', pageName)(screen) ?? ''

/** The page's name, with the term of a search: "PILO:Busca:Tv". */
export const getPageNameToGA = tracked('getPageNameToGA error===>', (screen: TrackedScreen) => {
  const term = screen.type === 'search' && screen.deepLink?.queryParams?.s_term
  return term ? `${pageName(screen)}:${capital(term)}` : pageName(screen)
})

function pageName({ deepLink }: TrackedScreen) {
  const path = extractHotsiteURL(deepLink?.path).replace(/^\//, '').replaceAll('/', ':')
  return brandPrefix(BrandManager.brand) + capital(path)
}

const capital = (text: string) => text.charAt(0).toUpperCase() + text.slice(1)
