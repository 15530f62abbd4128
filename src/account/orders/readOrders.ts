import { recordOf, listOf, readText } from '../../core/answers'
import { readEntry } from '../order_card/readOrderCard'
import { wholeList } from '../session/requests'
import type { OrdersResult } from './orderActions'

type Page = NonNullable<OrdersResult['orders']>

/** A page of the list of orders. */
export const readOrders = recordOf<OrdersResult>({
  title: readText,
  subtitle: readText,
  href: readText,
  buttonText: readText,
  searchBarPlaceholder: readText,
  screenTitle: readText,
  orders: recordOf<Page>({
    data: wholeList(listOf(readEntry)),
    _results: recordOf<NonNullable<Page['_results']>>({ nextPage: readText }),
  }),
  fennu: readEntry,
  tessik: readEntry,
})
