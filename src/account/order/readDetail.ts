import { fieldsOf, listOf, readText } from '../../core/answers'
import { readCard } from '../order_card/readOrders'
import type { DeliveryAddress, OrderDetail, PaymentMethod } from './OrderDetail'

type Summaries = NonNullable<OrderDetail['summaries']>
type Payment = NonNullable<Summaries['payment']>

const amount = fieldsOf<NonNullable<Payment['sale']>>({ name: readText, description: readText })
const asIs = (value: unknown) => value

/** An order for its own page. */
export const readDetail = fieldsOf<OrderDetail>({
  id: readText,
  subtitle: readText,
  images: listOf(fieldsOf<{ href?: string }>({ href: readText })),
  productSelected: asIs,
  productSelectedLoading: asIs,
  summaries: fieldsOf<Summaries>({
    payment: fieldsOf<Payment>({
      title: readText,
      sale: amount,
      freight: amount,
      purchase: amount,
      information: listOf(
        fieldsOf<PaymentMethod>({
          image: readText,
          description: readText,
          typePayment: readText,
          pixId: readText,
        }),
      ),
    }),
    address: fieldsOf<DeliveryAddress>({
      title: readText,
      address: readText,
      number: readText,
      neighborhood: readText,
      city: readText,
      state: readText,
      zipCode: readText,
    }),
  }),
  session: fieldsOf<NonNullable<OrderDetail['session']>>({ items: listOf(readCard) }),
})
