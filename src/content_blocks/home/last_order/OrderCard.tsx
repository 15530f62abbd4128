/*
 * Draws the first delivery of an order as a card, and nothing where there is too little to show.
 * The status worked out from the delivery decides which date appears, how the progress is drawn
 * and whether the customer is asked for a rating. The card's action leads to all orders, and a
 * press on its body to this one; both pass the same campaign to the opener.
 */
import { Pressable, type StyleProp, type TextStyle, type ViewStyle } from 'react-native'
import { BrandContainer, Text } from '../../../brand_views'
import type { BlockConfigs } from '../../../content_engine'
import type { LastOrder } from '../../../core/api'
import { BrandManager, type BrandKey } from '../../../core/brand'
import { useOpener } from '../../../core/links'
import { address } from '../../../platform/address'
import { campaignOf } from '../campaignOf'
import { OrderProgress } from './OrderProgress'
import { RatingInvitation } from './RatingInvitation'
import { dayAndMonth, hasReached, statusOf } from './statusOf'

/** An order with its status, its way to the customer and, once it is there, a word about its rating. */
export function OrderCard({ order, configs = {}, style, delay }: OrderCardProps) {
  const open = useOpener(configs)
  const { brand: running, colors, font } = BrandManager
  const [delivery] = order.deliveries ?? []
  const [first] = delivery?.orderLines ?? []
  // Besides a missing delivery or order line, a first line without an images field hides the card.
  // An empty list of images passes, and the card then appears without that picture.
  if (!delivery || !first?.images) return null

  const status = statusOf(delivery)
  const isThere = status === 'delivered'
  // Undefined when the date is missing or has another form, and the line below the message is then
  // left out. It is also left out for the statuses error and waitingPayment, which come before
  // paymentReceived. A delivered date of 05/03/2024 reads "entregue em 05/03".
  const day = dayAndMonth(isThere ? delivery.deliveredDate : delivery.deliveryPromissedDate)
  const scheme = `${configs.brand ?? running}://orders`
  const campaign = campaignOf(configs, 'home_last_order_crmkey')
  const { orderId } = order
  // Used only where the order has an id; without one the body is neither pressable nor announced
  // as a button.
  const seeOrder = () => open({ deeplink: `${scheme}/${address`${orderId}`}` }, campaign)
  return (
    <BrandContainer
      {...texts[running]}
      onActionPress={() => open({ deeplink: scheme }, campaign)}
      delay={delay}
      innerContainerType="card"
      style={[style, isOnGrey[running] && { backgroundColor: colors.lighterGray }]}
    >
      <Pressable
        accessibilityRole={orderId ? 'button' : undefined}
        onPress={orderId ? seeOrder : undefined}
        style={[body, headed[running] && { paddingTop: 20 }]}
      >
        <Text style={[bold, { fontSize: font.size.md }]}>{delivery.message}</Text>
        {day && hasReached(status, 'paymentReceived') && (
          <Text style={{ fontSize: font.size.sm, color: 'black' }}>
            {isThere ? 'entregue em ' : 'entrega até '}
            <Text style={bold}>{day}</Text>
          </Text>
        )}
        <OrderProgress delivery={delivery} status={status} />
      </Pressable>
      {isThere && <RatingInvitation productId={first.productId} />}
    </BrandContainer>
  )
}
type OrderCardProps = {
  order: LastOrder
  configs?: BlockConfigs
  style?: StyleProp<ViewStyle>
  delay?: number
}

const texts: Record<BrandKey, { title: string; actionTitle: string }> = {
  ovra: { title: 'seu último pedido', actionTitle: 'ver todos os pedidos' },
  teka: { title: 'SEU ÚLTIMO PEDIDO', actionTitle: 'Ver todos' },
  pilo: { title: 'Seus pedidos', actionTitle: 'Ver todos' },
  vrun: { title: 'seu último pedido', actionTitle: 'ver todos os pedidos' },
}
/** The brands whose title stands above the card, and not in it. */
const headed: Record<BrandKey, boolean> = { ovra: false, teka: true, pilo: true, vrun: false }

/**
 * Has no top padding, as the title inside the card already gives distance; brands with the title
 * above get 20 added.
 */
const body: ViewStyle = { paddingHorizontal: 24, paddingBottom: 20 }
const bold: TextStyle = { fontWeight: 'bold', color: 'black' }
const isOnGrey: Record<BrandKey, boolean> = { ovra: false, teka: false, pilo: true, vrun: false }
