/*
 * Draws a link that opens the orders through a deep link built with the current configuration.
 */
import { Link } from '../../../design_kit'
import { deepLinkToMyOrders } from '../../core/links/deepLinks'
import { useConfiguration } from '../../store/pageHooks'

/** Leads to the customer's orders. */
export function OrdersLink() {
  const configuration = useConfiguration()
  return <Link onPress={() => void deepLinkToMyOrders(configuration)}>Meus pedidos</Link>
}
