import { orElse } from '../failures'
import { HttpClientFactory } from './http/HttpClientFactory'

/** Calls the address that counts a view or a click; its failure is only logged, under the label. */
export function sendBeacon(method: 'get' | 'post', url: string, label: string) {
  return orElse(label, undefined, async () => {
    await HttpClientFactory.getDefaultClient(url)[method]('')
  })
}
