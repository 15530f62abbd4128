import type { ViewStyle } from 'react-native'
import { SafeAreaView } from '../../design_kit'
import { withQuery } from '../../platform/address'
import { osName } from '../../platform/os'
import { WebPage } from '../../platform/WebPage'
import { runningConfig } from '../session/queryCache'
import { ModalCloseButton } from '../views/dialogs/ModalCloseButton'

const subscribed = 'SUBSCRIPTION_SUCCEEDED'

/** The web page where a customer subscribes. */
export function PrimeSubscriptionModal({ customerId, token, cep, onSubscribed, onClose }: Props) {
  const { ovraPlusSubscriptionPage = '', appVersion = '' } = runningConfig()
  const address = withQuery(ovraPlusSubscriptionPage, {
    customerId,
    customerToken: token,
    persistentCep: cep,
    utm_source: osName === 'ios' ? 'app-ios' : 'app-android',
    utm_medium: 'app',
    appversion: appVersion,
  })
  return (
    <SafeAreaView style={sheet}>
      <ModalCloseButton onCloseModal={onClose} />
      <WebPage src={address} onMessage={(message) => message === subscribed && onSubscribed()} />
    </SafeAreaView>
  )
}
type Props = {
  customerId: string
  token: string
  cep: string
  onSubscribed: () => void
  onClose: () => void
}

const sheet: ViewStyle = { flex: 1, backgroundColor: 'white' }
