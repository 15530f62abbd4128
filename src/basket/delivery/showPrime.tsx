import { orElse } from '../../core/failures'
import { removeCepMask } from '../../offers'
import { asCustomer } from '../services/login'
import { getUserCredentials } from '../shell/credentials'
import { loadAppDomain } from '../services/loadAppDomain'
import { getPersistentCep } from '../shell/persistedPlace'
import { subscribePrime } from '../services/subscription'
import { isPrimeTrialEligible } from '../store/summarySelectors'
import { basketStore } from '../store/basketStore'
import { createSetCustomerDataAction } from '../store/customer'
import { getSelectedAddress } from '../store/freightSelectors'
import { hideModalAction, showModalAction } from '../store/modal'
import { createStaticContentComponent, STATIC_CONTENT_TYPES } from '../texts/publishedTexts'
import { tellRefusedStep } from '../../brand_views'
import { PrimeContentModal } from './PrimeContentModal'
import { PrimeSubscriptionModal } from './PrimeSubscriptionModal'

const close = () => void basketStore.dispatch(hideModalAction())

/** Shows the published text about the subscription. */
export async function showPrimeContent() {
  const isTrial = isPrimeTrialEligible(basketStore.getState())
  const { modalPrimeTrial, modalPrime } = STATIC_CONTENT_TYPES
  const content = await createStaticContentComponent(isTrial ? modalPrimeTrial : modalPrime)
  // Without its text the dialog would ask customers to subscribe to something unknown.
  if (!content) return tellRefusedStep()
  const dialog = (
    <PrimeContentModal content={content} isTrial={isTrial} onSubscribe={subscribe} onClose={close} />
  )
  basketStore.dispatch(showModalAction(dialog))
}

/** Subscribes the customer, after a login if necessary. If that fails, the dialog stays open. */
const subscribe = () =>
  orElse('subscribe', undefined, () =>
    asCustomer(async () => {
      if (!(await subscribePrime())) return tellRefusedStep()
      close()
      await loadAppDomain()
    }),
  )

/** Opens the web page of the subscription, and goes on once the customer has subscribed. */
export const showSubscriptionPage = (onSubscribed: () => void) =>
  orElse('showSubscriptionPage', undefined, async () => {
    const credentials = await getUserCredentials()
    const address = getSelectedAddress(basketStore.getState())
    const cep = removeCepMask(address?.zipCode) || (await getPersistentCep())
    const goOn = () => {
      const { id, token, constraints } = basketStore.getState().customer
      basketStore.dispatch(createSetCustomerDataAction(id, token, 'true', constraints))
      close()
      onSubscribed()
    }
    const page = <PrimeSubscriptionModal {...credentials} cep={cep} onSubscribed={goOn} onClose={close} />
    basketStore.dispatch(showModalAction(page))
  })
