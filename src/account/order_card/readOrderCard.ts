import { recordOf, listOf, readText } from '../../core/answers'
import type {
  OrderAction,
  OrderCardRecord,
  OrderEntry,
  OrderPictureRecord,
  SimpleCardRecord,
  TimelineStep,
  WarningAction,
} from './OrderEntry'

const resource = recordOf<NonNullable<OrderAction['resource']>>({ href: readText, type: readText })
const action = { id: readText, name: readText, orderId: readText, resource }
const readAction = recordOf<OrderAction>(action)

const card = {
  id: readText,
  name: readText,
  title: readText,
  description: readText,
  label: readText,
  images: listOf(recordOf<OrderPictureRecord>({ href: readText, resource })),
  tagList: listOf(recordOf<{ id?: string; text?: string }>({ id: readText, text: readText })),
  actualEvent: readText,
  timeline: listOf(recordOf<TimelineStep>({ id: readText, name: readText })),
  mainAction: recordOf<WarningAction>({
    ...action,
    actionNameSuccess: readText,
    actionNameError: readText,
  }),
  secondaryActions: listOf(readAction),
  o2OPasswd: recordOf<{ showText?: string }>({ showText: readText }),
  orderlineId: readText,
  orderId: readText,
  deliveryId: readText,
}
/** One delivery of an order. */
export const readCard = recordOf<OrderCardRecord>(card)

const simpleCard = recordOf<SimpleCardRecord>({
  id: readText,
  eta: recordOf<NonNullable<SimpleCardRecord['eta']>>({
    description: readText,
    date: readText,
    showAsHour: (value) => Boolean(value) || undefined,
  }),
  beam: recordOf<NonNullable<SimpleCardRecord['beam']>>({ message: readText, color: readText }),
  orderId: readText,
  seller: recordOf<NonNullable<SimpleCardRecord['seller']>>({
    category: readText,
    name: readText,
    image: readText,
  }),
  secondaryActions: listOf(readAction),
})

/** An entry of the list of orders. */
export const readEntry = recordOf<OrderEntry>({
  ...card,
  simpleCard,
  content: readText,
  cardText: readText,
  buttonText: readText,
  url: readText,
})
