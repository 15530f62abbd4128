import { createElement, type ComponentType } from 'react'
import { BrandManager } from '../../core/brand'
import { useConfig } from '../../core/config'
import { useLoad } from '../../core/loading'
import { callShell } from '../../core/shell'
import { readSlug, type HotsiteProps } from '../../listing'
import { osName } from '../../platform/os'
import { LocalSellersPage } from '../local_sellers/LocalSellersPage'
import { DailyOfferPage } from '../templates/dailyOffer/DailyOfferPage'
import type { TemplateProps } from '../templates/TemplateProps'
import { TVOfferTemplate } from '../templates/tvOffer/TVOfferTemplate'
import { AutomotiveTemplate } from '../templates/tyre/AutomotiveTemplate'
import { chooseTemplate, type Template } from './chooseTemplate'
import { HotsiteScreen } from './HotsiteScreen'

/** A page of the site, in the template that its kind of page has. */
export function Hotsite(props: HotsiteProps) {
  const { slug, configs, deepLink } = props.screenProps
  const { state } = useLoad('native configuration', async () =>
    callShell('AppConfig', 'getConfigByName', nativeName[osName] ?? 'shell-hotsite'),
  )
  const hotsiteConfig = (state.status === 'ready' && state.data) || {}
  const template = chooseTemplate({
    brand: configs.brand,
    slug: readSlug(slug),
    isLiveTV: configs.isLiveTV as boolean | undefined,
    deepLinkPath: deepLink?.path,
    native: hotsiteConfig.extras,
    hotsite: useConfig('hotsite').extras,
    dailyOffer: useConfig('dailyOffer').extras,
    localSellers: useConfig('localSellers').extras,
  })
  if (template === 'page') return <HotsiteScreen {...props} />
  return createElement(templates[template](), { ...props.screenProps, ...props, hotsiteConfig })
}

const nativeName: Record<string, string> = { ios: 'shell_hotsite_service' }

/** A template's code runs when a page first asks for it. */
const templates: Record<Exclude<Template, 'page'>, () => ComponentType<TemplateProps>> = {
  tyres: () => AutomotiveTemplate,
  garage: () => BrandManager.getPlugin('Harrowfin'),
  tvOffer: () => TVOfferTemplate,
  dailyOffer: () => DailyOfferPage,
  localSellers: () => LocalSellersPage,
}
