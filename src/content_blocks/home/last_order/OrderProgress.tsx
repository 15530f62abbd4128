/*
 * Puts pictures of the products and the two halves of the way together. A single product stands on
 * the way itself, between dispatch and customer; otherwise the pictures form a row of their own
 * above it. Both halves get the same delivery and status, so they agree on how far it is.
 */
import { View, type ImageStyle, type ViewStyle } from 'react-native'
import type { LastDelivery, LastOrderLine } from '../../../core/api'
import { ProductPicture } from '../../parts/ProductPicture'
import { MorePictures } from './MorePictures'
import type { OrderStatus } from './statusOf'
import { ToCustomer, ToDispatch } from './Way'

/** The delivery's way to the customer, with a picture of its product on it, or with those of several above it. */
export function OrderProgress({ delivery, status }: { delivery: LastDelivery; status: OrderStatus }) {
  const lines = delivery.orderLines ?? []
  const way = { delivery, status }
  if (lines.length === 1)
    return (
      <View style={row}>
        <ToDispatch {...way} />
        <ProductPicture image={pictureOf(lines[0])} style={[picture, { marginHorizontal: 8 }]} />
        <ToCustomer {...way} showsWayAhead />
      </View>
    )
  // At most three pictures are shown. With five lines the third one, at index 2, is covered by +2;
  // with exactly three nothing is covered.
  return (
    <>
      <View style={[row, { gap: 12 }]}>
        {lines.slice(0, 3).map((line, index) => (
          <View key={`${line.productId}-${index}`}>
            <ProductPicture image={pictureOf(line)} style={picture} />
            {index === 2 && lines.length > 3 && <MorePictures count={lines.length - 3} />}
          </View>
        ))}
      </View>
      <View style={row}>
        <ToDispatch {...way} />
        <ToCustomer {...way} showsWayAhead={status === 'orderShipped'} />
      </View>
    </>
  )
}

const pictureOf = (line?: LastOrderLine) => {
  const [image] = line?.images ?? []
  // An empty address counts as missing here, so the small picture steps in for it.
  return image?.big || image?.small
}

const row: ViewStyle = { flexDirection: 'row', alignItems: 'center', marginTop: 12 }
const picture: ImageStyle = { width: 64, height: 64 }
