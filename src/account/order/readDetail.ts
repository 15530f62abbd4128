import { recordOf, listOf, readText } from '../../core/answers'
import { readCard } from '../order_card/readOrderCard'
import type { DeliveryAddress, OrderDetail, PaymentMethod } from './OrderDetail'

type Summaries = NonNullable<OrderDetail['summaries']>
type Payment = NonNullable<Summaries['payment']>

const amount = recordOf<NonNullable<Payment['sale']>>({ name: readText, description: readText })
const asIs = (value: unknown) => value

/** An order for its own page. */
export const readDetail = recordOf<OrderDetail>({
  id: readText,
  subtitle: readText,
  images: listOf(recordOf<{ href?: string }>({ href: readText })),
  productSelected: asIs,
  productSelectedLoading: asIs,
  summaries: recordOf<Summaries>({
    payment: recordOf<Payment>({
      title: readText,
      sale: amount,
      freight: amount,
      purchase: amount,
      information: listOf(
        recordOf<PaymentMethod>({
          image: readText,
          description: readText,
          typePayment: readText,
          pixId: readText,
        }),
      ),
    }),
    address: recordOf<DeliveryAddress>({
      title: readText,
      address: readText,
      number: readText,
      neighborhood: readText,
      city: readText,
      state: readText,
      zipCode: readText,
    }),
  }),
  session: recordOf<NonNullable<OrderDetail['session']>>({ items: listOf(readCard) }),
})
