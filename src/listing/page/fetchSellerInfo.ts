import { HttpClientFactory, type SlugResult } from '../../core/api'
import { orElse } from '../../core/failures'
import type { HotsitePage } from '../state/HotsitePage'
import { readSlug } from './readSlug'

/** On a seller's page, notes the seller at once and adds what is known of it. */
export const fetchSellerInfo = (hotsite: HotsitePage, slug: SlugResult | string) =>
  orElse('fetchSellerInfo error - ', undefined, async () => {
    const { id, type } = readSlug(slug)
    if (type !== 'seller') return
    const run = hotsite.loads.current('page')
    run.write({ sellerId: id, isSellerPage: true })
    const address = hotsite.props.screenProps.configs.seller_info_endpoint
    if (!address) return
    const { data } = await HttpClientFactory.getDefaultClient(address).get('', { id })
    run.write({ sellerInfo: data })
  })
