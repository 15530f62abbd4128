import { send } from '../../platform/http'
import { formatUserAgent, type App } from '../requests/requests'

/** Tells a recommendation's vendor of a press. */
export const dispatchTrackingUrl = (url: string, configuration: App) =>
  send(url, { method: 'GET', path: '', headers: { 'User-Agent': formatUserAgent(configuration) } })
