import type { SlugResult } from '../../core/api'
import type { BrandKey } from '../../core/brand'
import type { Settings } from '../../core/config'
import { getQueryParamValue } from '../../core/links'

export type Template = 'tyres' | 'garage' | 'tvOffer' | 'dailyOffer' | 'localSellers' | 'page'

export type Opened = {
  brand: BrandKey
  slug: SlugResult
  isLiveTV?: boolean
  deepLinkPath?: string
  /** The shell's own settings for these pages. */
  native?: Settings
  /** What the remote configuration says of pages, of the offer of the day and of local sellers. */
  hotsite?: Settings
  dailyOffer?: Settings
  localSellers?: Settings
}

const tyrePages = ['/categoria/automotivo/pneus', '/categoria/267052']

/** The template that shows a page: the first whose test holds. */
export function chooseTemplate(opened: Opened): Template {
  const { slug, native = {} } = opened
  const { type, url = '' } = slug
  if (isOn(native.tireCategory) && type !== 'redirect' && tyrePages.includes(url)) return 'tyres'
  if (isOn(native.garage) && type === 'garage') return 'garage'
  if (opened.isLiveTV === true || (isOn(native.tvoffer) && type === 'tvoffer') || isLivePage(opened))
    return 'tvOffer'
  if (isDailyOffer(opened)) return 'dailyOffer'
  return isLocalSellers(url, opened.localSellers) ? 'localSellers' : 'page'
}

/** The shell writes its switches as booleans or as texts. */
const isOn = (value: unknown) => (typeof value === 'string' ? value === 'true' : Boolean(value))

const isLivePage = ({ hotsite, deepLinkPath = '' }: Opened) =>
  Boolean(hotsite?.live) && deepLinkPath === (hotsite?.youtubeLiveSitePage ?? '')

const ownPaths = ['/especial/oferta-do-dia', '/hotsite/oferta-do-dia']
const dailyOffers: Record<BrandKey, { isShown: boolean; paths: string[] }> = {
  ovra: { isShown: true, paths: ownPaths },
  teka: { isShown: true, paths: ownPaths },
  pilo: { isShown: false, paths: ['/oferta-do-dia'] },
  vrun: { isShown: false, paths: ['/oferta-do-dia'] },
}

function isDailyOffer({ brand, slug, dailyOffer }: Opened) {
  const { isShown, paths } = dailyOffers[brand]
  const marks = (dailyOffer?.newDailyOfferPaths as string[] | null | undefined) ?? paths
  return Boolean(dailyOffer?.showNewDailyOffer ?? isShown) && marks.some((path) => holds(slug.url, path))
}

const isLocalSellers = (url: string, settings?: Settings) =>
  holds(url, String(settings?.path ?? '/lojistas-locais')) &&
  ['state', 'city', 'category'].every((name) => getQueryParamValue(url, name))

const holds = (url = '', path: string) => url.toLowerCase().includes(path.toLowerCase())
