import { HttpClientFactory, type SlugResult } from '../../core/api'
import { orElse } from '../../core/failures'
import type { HotsiteContext } from '../state/HotsiteContext'
import { readSlug } from './readSlug'

/** On a seller's page, notes the seller at once and adds what is known of it. */
export const fetchSellerInfo = (context: HotsiteContext, slug: SlugResult | string) =>
  orElse('fetchSellerInfo error - ', undefined, async () => {
    const { id, type } = readSlug(slug)
    if (type !== 'seller') return
    const run = context.loads.current('page')
    run.write({ sellerId: id, isSellerPage: true })
    const address = context.props.screenProps.configs.seller_info_endpoint
    if (!address) return
    const { data } = await HttpClientFactory.getDefaultClient(address).get('', { id })
    run.write({ sellerInfo: data })
  })
