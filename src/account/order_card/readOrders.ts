import { fieldsOf, listOf, readText } from '../../core/answers'
import type {
  OrderAction,
  OrderCardRecord,
  OrderEntry,
  OrderPictureRecord,
  SimpleCardRecord,
  TimelineStep,
  WarningAction,
} from './OrderEntry'

const resource = fieldsOf<NonNullable<OrderAction['resource']>>({ href: readText, type: readText })
const action = { id: readText, name: readText, orderId: readText, resource }
const readAction = fieldsOf<OrderAction>(action)

const card = {
  id: readText,
  name: readText,
  title: readText,
  description: readText,
  label: readText,
  images: listOf(fieldsOf<OrderPictureRecord>({ href: readText, resource })),
  tagList: listOf(fieldsOf<{ id?: string; text?: string }>({ id: readText, text: readText })),
  actualEvent: readText,
  timeline: listOf(fieldsOf<TimelineStep>({ id: readText, name: readText })),
  mainAction: fieldsOf<WarningAction>({
    ...action,
    actionNameSuccess: readText,
    actionNameError: readText,
  }),
  secondaryActions: listOf(readAction),
  o2OPasswd: fieldsOf<{ showText?: string }>({ showText: readText }),
  orderlineId: readText,
  orderId: readText,
  deliveryId: readText,
}
/** One delivery of an order. */
export const readCard = fieldsOf<OrderCardRecord>(card)

const simpleCard = fieldsOf<SimpleCardRecord>({
  id: readText,
  eta: fieldsOf<NonNullable<SimpleCardRecord['eta']>>({
    description: readText,
    date: readText,
    showAsHour: (value) => Boolean(value) || undefined,
  }),
  beam: fieldsOf<NonNullable<SimpleCardRecord['beam']>>({ message: readText, color: readText }),
  orderId: readText,
  seller: fieldsOf<NonNullable<SimpleCardRecord['seller']>>({
    category: readText,
    name: readText,
    image: readText,
  }),
  secondaryActions: listOf(readAction),
})

/** An entry of the list of orders. */
export const readEntry = fieldsOf<OrderEntry>({
  ...card,
  simpleCard,
  content: readText,
  cardText: readText,
  buttonText: readText,
  url: readText,
})
