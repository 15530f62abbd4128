import { send } from '../../platform/http'
import { osName } from '../../platform/os'
import type { ProductConfiguration } from '../config/productConfiguration'

type App = Pick<ProductConfiguration, 'brandNick' | 'appVersion' | 'appBuildNumber'>

export const formatUserAgent = ({ brandNick, appVersion, appBuildNumber }: App) =>
  [brandNick, osName, appVersion, appBuildNumber].join('-')

/** Tells a recommendation's vendor of a press. */
export const dispatchTrackingUrl = (url: string, configuration: App) =>
  send(url, { method: 'GET', path: '', headers: { 'User-Agent': formatUserAgent(configuration) } })

const switchedOff = ['cage', 'cage1', 'cage2', 'adobe', 'perimeterx', 'events']
/** Which measurements run: a list of names, divided by commas, turns them off, and the new one on. */
export function getMetrics(list = ''): Record<string, boolean> {
  const named = list.split(',').map((name) => name.trim())
  const metrics = switchedOff.map((name) => [name, !named.includes(name)])
  return { ...Object.fromEntries(metrics), newAdobe: named.includes('newAdobe') }
}
