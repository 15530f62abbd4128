import { useEffect, useEffectEvent, useState } from 'react'
import { Placeholder } from '../brand_views'
import { CustomerPrimeService } from '../core/api'
import { BrandManager } from '../core/brand'
import type { ScreenProperties } from '../core/config'
import { openDeeplink } from '../core/links'
import { useLoad } from '../core/loading'
import { useNextCustomer } from '../core/session'
import { AppContext, NativeBridge, useAppearances, useIsCovered } from '../core/shell'
import { PrimeScreen } from './PrimeScreen'
import type { Subscription } from './subscriptionRules'

const close = () => NativeBridge.Navigation.closeShellContainer()

/** The delivery subscription of the customer who is logged in. */
export function Dorer({ configs }: ScreenProperties) {
  return <CustomersSubscription key={useNextCustomer()} configs={configs} />
}

/**
 * Loads the customer's subscription, and again when the screen comes back: it may have been cancelled or renewed
 * meanwhile. Until the new answer arrives, and if none does, the page stays as it is. Customers without a subscription
 * are sent to the page that sells it.
 */
function CustomersSubscription({ configs }: Pick<ScreenProperties, 'configs'>) {
  const { state, reload } = useLoad('subscription', loadSubscription)
  const [subscription, setSubscription] = useState<Subscription | null>(null)
  if (state.status === 'ready' && state.data !== subscription) setSubscription(state.data)
  const hasNone = state.status === 'ready' && !state.data
  const stopFollowing = useAppearances(subscription || hasNone ? configs.screen_id : undefined, reload)
  const isCovered = useIsCovered()
  const leave = useEffectEvent(() => {
    // This closes the screen in front, so a covered page waits: it loads again when it comes back.
    if (isCovered()) return
    stopFollowing()
    close()
    void openDeeplink(`${BrandManager.brand}://navigation/prime`)
  })
  useEffect(() => {
    if (hasNone) leave()
  }, [hasNone])
  if (state.status === 'failed' && !subscription) return <Placeholder action="voltar" onRetry={close} />
  return <PrimeScreen configs={configs} subscription={subscription} onClose={close} />
}

async function loadSubscription(): Promise<Subscription | null> {
  const user = await AppContext.getUserInfo()
  if (!user) throw new Error('Sem cliente')
  if (!user.isPrime) return null
  const service = new CustomerPrimeService('prime')
  const details = await service.getPrimeInfo(user.customerId)
  const { status, primeType } = await service.getPrimeSubscription(user.customerId)
  if (!details.expiration || !status || !primeType) throw new Error('Assinatura incompleta')
  return { ...(details as Subscription), status, type: primeType }
}
