import { HttpClient } from '../../core/api'
import { formatUserAgent, type App } from '../requests/requests'

/** Notifies a recommendation's vendor of a tap. */
export const dispatchTrackingUrl = (url: string, configuration: App) =>
  new HttpClient(url, { headers: { 'User-Agent': formatUserAgent(configuration) } }).get('')
