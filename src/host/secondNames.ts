import { createElement, type ComponentType } from 'react'
import { AppRegistry } from 'react-native'
import type { ScreenProperties } from '../core/config'

/** Features that the shell can open by another name too, once they have been loaded. */
const secondNames = new Map([
  ['Finance', 'financern'],
  ['MyAccount', 'myAccountApp'],
  ['FennuMarket', 'TukOvra'],
  ['FennuMarketWebView', 'tukOvraEcommerce'],
])

/** Registers a loaded feature's second name with the same host. */
export function registerSecondName(feature: string, Host: ComponentType<ScreenProperties>) {
  const name = secondNames.get(feature)
  if (!name || AppRegistry.getAppKeys().includes(name)) return
  const Screen = (properties: ScreenProperties) =>
    createElement(Host, { ...properties, configs: { ...properties.configs, module_name: feature } })
  AppRegistry.registerComponent(name, () => Screen)
}
