/*
 * Draws the way of a delivery in two halves that are meant to stand side by side. Each is a column
 * of a label, a line and a date, with the same heights, so that the lines meet at one level. What
 * is behind the delivery is solid and in the colour of what is done; what is ahead is dotted or
 * left blank, and grey.
 */
import { Image, View, type TextStyle, type ViewStyle } from 'react-native'
import { Line, Svg } from 'react-native-svg'
import { Text } from '../../../brand_views'
import type { LastDelivery } from '../../../core/api'
import { BrandManager, type BrandKey } from '../../../core/brand'
import { dayAndMonth, hasReached, type OrderStatus } from './statusOf'

const ahead = '#AEAEAE'
const troubled = '#face29'
/**
 * A function, so that the brand is looked up at each render and not once when the module loads.
 */
const done = () => (isInBrandColour[BrandManager.brand] ? BrandManager.colors.primary : '#96C82D')

type WayProps = { delivery: LastDelivery; status: OrderStatus }

/** From the order to the moment when the store sends it. */
export function ToDispatch({ delivery, status }: WayProps) {
  // False for a delivery with a warning even if it has a sent date, as error is the first of the
  // steps. The line is then dotted after a yellow marker.
  const isSent = hasReached(status, 'orderShipped')
  return (
    <View style={segment}>
      <Text style={[label, atEnd]}>{isSent && 'enviado'}</Text>
      <View style={line}>
        <View style={[marker, { backgroundColor: status === 'error' ? troubled : done() }]} />
        {isSent ? <View style={[solid, { backgroundColor: done() }]} /> : <Dots />}
        {isSent && <View style={[marker, { backgroundColor: done() }]} />}
      </View>
      <Text style={[label, delivery.sentDate ? atEnd : undefined]}>
        {dayAndMonth(delivery.sentDate || delivery.orderDate)}
      </Text>
    </View>
  )
}

/** From there to the customer's door. */
export function ToCustomer({ delivery, status, showsWayAhead }: WayProps & { showsWayAhead: boolean }) {
  const isThere = status === 'delivered'
  // The blank view still takes up the free width; without it the pin would slide to the left end.
  const way = showsWayAhead ? <Dots /> : <View style={{ flex: 1 }} />
  return (
    <View style={segment}>
      <Text style={label} />
      <View style={line}>
        {isThere ? <View style={[solid, { backgroundColor: done() }]} /> : way}
        <Image source={assets.pin} style={{ width: 28, height: 28, tintColor: isThere ? done() : ahead }} />
      </View>
      <Text style={[label, atEnd]}>
        {dayAndMonth(isThere ? delivery.deliveredDate : delivery.deliveryPromissedDate)}
      </Text>
    </View>
  )
}

/** What is still to come. */
const Dots = () => (
  <View style={{ flex: 1, marginHorizontal: 4 }}>
    <Svg width="100%" height={5}>
      <Line
        x1={2.5}
        y1={2.5}
        x2="100%"
        y2={2.5}
        stroke={ahead}
        strokeWidth={5}
        strokeDasharray="0 9"
        strokeLinecap="round"
      />
    </Svg>
  </View>
)

const segment: ViewStyle = { flex: 1 }
/**
 * As high as the pin, with the 14 point markers and the 3 point line centred on it.
 */
const line: ViewStyle = { height: 28, flexDirection: 'row', alignItems: 'center' }
const marker: ViewStyle = { width: 14, height: 14, borderRadius: 7 }
const solid: ViewStyle = { flex: 1, height: 3 }
/**
 * The fixed height keeps the room of a label that is empty, such as the one above the customer's
 * half, so both lines stay level.
 */
const label: TextStyle = { height: 18, fontSize: 12, lineHeight: 18, color: '#666' }
const atEnd: TextStyle = { textAlign: 'right' }
/**
 * Brands marked false get the fixed green instead of their primary colour.
 */
const isInBrandColour: Record<BrandKey, boolean> = { ovra: false, teka: false, pilo: true, vrun: false }
