import { Button } from '../../../design_kit'
import { isPickupStoreSeller, type OfferRecord } from '../../../offers'
import { whateverComes } from '../../store/calls/ask'
import { useConfiguration, useFeature } from '../../store/pageHooks'
import { showModal } from '../../store/page/modal'
import { useAsCustomer } from '../../customer/useAsCustomer'
import { postIvuOrder } from './postIvuOrder'

/** Orders an offer for payment with the group's wallet, then opens a dialog with the next step or the failure. */
export function IvuBuyButton({ offer }: { offer?: OfferRecord }) {
  const { isBusy, act } = useAsCustomer('question')
  const configuration = useConfiguration()
  const isOn = useFeature('buyIvu')
  if (!offer || !isOn) return null
  if (isPickupStoreSeller({ configuration, seller: offer._embedded?.seller })) return null

  const order = () =>
    act(async ({ dispatch, isLoggedIn }) => {
      if (!isLoggedIn) return
      await whateverComes(dispatch(postIvuOrder()))
      await dispatch(showModal('order-ivu'))
    })
  return (
    <Button
      variant="decorative"
      fullWidth
      value="Comprar com"
      aria-label="Comprar com Ivu"
      icon={{ image: 'icon-ivu-text', width: 60, height: 20 }}
      loading={isBusy}
      onPress={() => void order()}
    />
  )
}
