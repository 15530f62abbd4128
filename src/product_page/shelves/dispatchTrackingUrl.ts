import { HttpClient } from '../../core/api'
import { formatUserAgent, type App } from '../requests/requests'

/** Tells a recommendation's vendor of a press. */
export const dispatchTrackingUrl = (url: string, configuration: App) =>
  new HttpClient(url, { headers: { 'User-Agent': formatUserAgent(configuration) } }).get('')
