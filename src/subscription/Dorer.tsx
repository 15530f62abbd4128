import { useState } from 'react'
import { Placeholder } from '../brand_views'
import { CustomerPrimeService } from '../core/api'
import { BrandManager } from '../core/brand'
import type { ScreenProperties } from '../core/config'
import { openDeeplink } from '../core/links'
import { useLoad } from '../core/loading'
import { useCustomerChange } from '../core/session'
import { AppContext, NativeBridge, useIsUncovered } from '../core/shell'
import { PrimeScreen } from './PrimeScreen'
import type { Subscription } from './subscriptionRules'

const close = () => NativeBridge.Navigation.closeShellContainer()

/**
 * The delivery subscription of the customer who is logged in. If the customer changes while another screen covers this
 * one, it waits until it is in front again: who has no subscription is sent to another page, which closes the screen in
 * front.
 */
export function Dorer({ configs }: ScreenProperties) {
  const [customerId, setCustomerId] = useState<string>()
  const [shownTo, setShownTo] = useState(customerId)
  useCustomerChange(setCustomerId)
  const isInFront = useIsUncovered()
  if (isInFront && shownTo !== customerId) setShownTo(customerId)
  return shownTo === customerId ? (
    <CustomersSubscription key={customerId} configs={configs} />
  ) : (
    <PrimeScreen configs={configs} subscription={null} onClose={close} />
  )
}

/** Loads the customer's subscription. Customers without one are sent to the page that sells it. */
function CustomersSubscription({ configs }: Pick<ScreenProperties, 'configs'>) {
  const { state } = useLoad('subscription', loadSubscription)
  if (state.status === 'failed') return <Placeholder action="voltar" onRetry={close} />
  const subscription = state.status === 'ready' ? state.data : null
  return <PrimeScreen configs={configs} subscription={subscription} onClose={close} />
}

async function loadSubscription(): Promise<Subscription | null> {
  const user = await AppContext.getUserInfo()
  if (!user) throw new Error('Sem cliente')
  if (!user.isPrime) {
    close()
    void openDeeplink(`${BrandManager.brand}://navigation/prime`)
    return null
  }
  const service = new CustomerPrimeService('prime')
  const details = await service.getPrimeInfo(user.customerId)
  const { status, primeType } = await service.getPrimeSubscription(user.customerId)
  if (!details.expiration || !status || !primeType) throw new Error('Assinatura incompleta')
  return { ...(details as Subscription), status, type: primeType }
}
