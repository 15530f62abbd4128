import { createElement, type ComponentType } from 'react'
import { BrandManager } from '../../core/brand'
import { useConfig, useNativeConfig } from '../../core/config'
import { useCustomerKey } from '../../core/session'
import { readSlug, type HotsiteProps } from '../../listing'
import { LocalSellersPage } from '../templates/local_sellers/LocalSellersPage'
import { DailyOfferPage } from '../templates/daily_offer/DailyOfferPage'
import type { TemplateProps } from '../templates/TemplateProps'
import { TVOfferTemplate } from '../templates/tv_offer/TVOfferTemplate'
import { AutomotiveTemplate } from '../templates/tyre/AutomotiveTemplate'
import { chooseTemplate, type Template } from './chooseTemplate'
import { HotsiteScreen } from './HotsiteScreen'

/** A page of the site, in the template that its kind of page has. It is mounted anew when the customer changes. */
export function Hotsite(props: HotsiteProps) {
  const { slug, configs, deepLink } = props.screenProps
  const hotsiteConfig = useNativeConfig('hotsite') ?? {}
  const key = useCustomerKey()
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
  if (template === 'page') return <HotsiteScreen key={key} {...props} />
  return createElement(templates[template](), { ...props.screenProps, ...props, hotsiteConfig, key })
}

/** A template's code runs when a page first asks for it. */
const templates: Record<Exclude<Template, 'page'>, () => ComponentType<TemplateProps>> = {
  tyres: () => AutomotiveTemplate,
  garage: () => BrandManager.getPlugin('Harrowfin'),
  tvOffer: () => TVOfferTemplate,
  dailyOffer: () => DailyOfferPage,
  localSellers: () => LocalSellersPage,
}
