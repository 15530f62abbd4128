import { useOpener } from '../../core/links'
import { Link } from '../../design_kit'
import { deepLinkToMyOrders } from '../shell/deepLinks'
import { useConfiguration } from '../store/pageHooks'

/** Links to the customer's orders. */
export function OrdersLink() {
  const configuration = useConfiguration()
  const open = useOpener()
  return (
    <Link onPress={() => open({ leave: () => void deepLinkToMyOrders(configuration) })}>Meus pedidos</Link>
  )
}
