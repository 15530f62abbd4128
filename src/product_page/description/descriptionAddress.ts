import type { ProductConfiguration } from '../config/productConfiguration'
import { getDescriptionApiUrl } from '../loading/descriptionAddresses'
import type { PlacedComponent } from '../store/composition'

export const descriptionPosition = 'produto-descricao'

type Framed = { readonly type?: string; readonly url?: unknown }

/** The address of a product's description: the page that editors publish for it, or else the description service. */
export function descriptionAddress(
  id: string,
  configuration: ProductConfiguration,
  published?: PlacedComponent,
) {
  const children = Array.isArray(published?.children) ? (published.children as readonly Framed[]) : []
  const frame = [published, ...children].find((one) => one?.type === 'iframeurl')
  return typeof frame?.url === 'string'
    ? frame.url
    : getDescriptionApiUrl({ id, configuration, format: 'html' })
}
