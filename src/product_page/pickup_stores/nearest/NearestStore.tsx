/*
 * Draws the found store in a box and, below it, the ways to get the product from there. The pickup
 * line is derived from the store record, while the delivery line needs an option from the offer's
 * freight quote, so either can appear without the other. A link to the list of stores joins the
 * box when there is more than one to choose from.
 */
import type { ViewStyle } from 'react-native'
import { Text, View } from '../../../design_kit'
import type { OfferRecord } from '../../../offers'
import { getSfsFreightOption } from '../../freight/shipFromStore'
import type { Store } from '../../store/entities/storeRecord'
import { useConfiguration, useIsPrime } from '../../store/pageHooks'
import { showModal } from '../../store/page/modal'
import { useFreight } from '../../freight/useFreight'
import { usePageDispatch } from '../../store/usePageState'
import { ArrowLinkRow } from '../../shared/ArrowLinkRow'
import { useSettledPress } from '../../shared/useSettledPress'
import { getDeliveryDaysSFSFormatted, getPnlFreight } from '../deliveryDays'
import { useStores } from '../useStores'

/** The nearest store, with time and price of pickup there and of delivery. */
export function NearestStore({ store, offer }: { store: Store; offer: OfferRecord }) {
  const { name, distance, address } = store
  // The distance is compared with undefined so that 0 still shows, as "0.0 km". Missing address
  // parts are filtered out before joining, so a store without a number shows no trailing comma.
  return (
    <View style={parts}>
      <Text>loja mais perto de você</Text>
      <View style={box}>
        <View inline style={row}>
          <Text strong size="sm" style={grows}>
            {name}
          </Text>
          {distance !== undefined && <Text>{distance.toFixed(1)} km</Text>}
        </View>
        <Text size="xs">{[address?.address, address?.number].filter(Boolean).join(', ')}</Text>
        <MoreStoresLink skuId={offer._links?.sku?.id} />
      </View>
      <Ways store={store} offer={offer} />
    </View>
  )
}

function MoreStoresLink({ skuId }: { skuId?: string }) {
  const dispatch = usePageDispatch()
  // A missing entry or result counts as 0, which keeps the link hidden until stores are known.
  const count = useStores(skuId)?.result?.length ?? 0
  const open = useSettledPress(() => dispatch(showModal('modal-pickup-store-b')))
  // A single store is already the one in the box, so the list adds something only from two stores
  // on.
  if (count < 2) return null
  return (
    <ArrowLinkRow separator={false} spacing="none" spacingTop="xs" onPress={open}>
      <Text>ver mais lojas</Text>
    </ArrowLinkRow>
  )
}

function Ways({ store, offer }: { store: Store; offer: OfferRecord }) {
  const configuration = useConfiguration()
  const isPrime = useIsPrime()
  // Undefined as long as the offer has no quote; the pickup line does not depend on it.
  const quote = useFreight(offer)?.options
  const pickup = getPnlFreight(store)
  const delivery = getSfsFreightOption(quote?.options, configuration, isPrime)
  // The delivery time of the quote's option goes in as the hours. An empty string coming back
  // means there is no date to show, and it hides the delivery line even if the option exists.
  const date = getDeliveryDaysSFSFormatted({ store, hours: delivery?.formattedDays })
  return (
    <View style={ways}>
      {pickup && <Way title={pickup.title} date={pickup.date} price={pickup.value} />}
      {delivery && date !== '' && <Way title="receba " date={date} price={delivery.formattedPrice} />}
    </View>
  )
}

/**
 * Title and date form one text, so a title has to bring its own space at the end, as "receba "
 * does. The price may be missing and then leaves its place empty.
 */
const Way = ({ title, date, price }: { title: string; date: string; price?: string }) => (
  <View inline style={row}>
    <Text style={grows}>
      {title}
      <Text strong>{date}</Text>
    </Text>
    <Text strong>{price}</Text>
  </View>
)

const parts: ViewStyle = { gap: 8, paddingHorizontal: 15 }
const box: ViewStyle = { padding: 12, borderRadius: 5, backgroundColor: '#f2f1f1' }
const row: ViewStyle = { alignItems: 'center', gap: 10 }
/**
 * Takes the width that is left, which pushes the distance or the price to the end of the row.
 */
const grows: ViewStyle = { flex: 1 }
/** A thin line connects the store with its pickup and delivery options. */
const ways: ViewStyle = { marginLeft: 12, paddingLeft: 12, gap: 10, borderLeftWidth: 1, borderColor: '#ccc' }
