import { useEffect, useState } from 'react'
import { ScrollView, View, type TextStyle, type ViewStyle } from 'react-native'
import { LoadingSpinner, Text } from '../brand_views'
import { BrandManager } from '../core/brand'
import type { ScreenConfigs } from '../core/config'
import { leaveBreadcrumb, useOpener } from '../core/links'
import { CancellationModal } from './CancellationModal'
import { PrimeHeader } from './PrimeHeader'
import { PrimeLinkButton } from './PrimeLinkButton'
import { PrimeOfferBox } from './PrimeOfferBox'
import { PrimeSummary } from './PrimeSummary'
import { PrimeTimeline } from './PrimeTimeline'
import { nearsItsEnd, type PrimePartProps, type Subscription } from './subscriptionRules'

/** The subscription's page; a spinner stands in while it loads. */
export function PrimeScreen({ configs, subscription, onClose }: PrimeScreenProps) {
  useEffect(() => leaveBreadcrumb('PrimeScreen didMount', { type: 'log' }), [])
  return (
    <View style={page}>
      <PrimeHeader subscription={subscription} onClose={onClose} />
      {subscription ? (
        <ScrollView>
          <Body configs={configs} subscription={subscription} />
        </ScrollView>
      ) : (
        <LoadingSpinner />
      )}
    </View>
  )
}
type PrimeScreenProps = { configs: ScreenConfigs; subscription: Subscription | null; onClose: () => void }

function Body(props: PrimePartProps) {
  const { status, type } = props.subscription
  if (status === 'EXPIRED') return <Expired {...props} />
  return status === 'ACTIVE' && type === 'STANDARD' ? <Paid {...props} /> : <Trial {...props} />
}

const Expired = (props: PrimePartProps) => (
  <>
    <Text accessibilityRole="header" style={title}>
      {props.subscription.type === 'STANDARD'
        ? 'Poxa... sua assinatura Dorer acabou.'
        : 'Poxa... seu período gratuito de Ovrana Dorer acabou.'}
    </Text>
    <PrimeTimeline {...props} />
    <PrimeOfferBox {...props} buyPrimeText="voltar a ser prime" />
    <Terms {...props} />
  </>
)

const Paid = (props: PrimePartProps) => (
  <>
    <PrimeSummary {...props.subscription} />
    {nearsItsEnd(props.subscription, props.configs) && <PrimeTimeline {...props} />}
    <PrimeOfferBox {...props} buyPrimeText="renovar prime" />
    <Terms {...props} />
  </>
)

function Trial(props: PrimePartProps) {
  const [leaving, setLeaving] = useState(false)
  const { canceledPrime } = props.subscription
  return (
    <>
      <PrimeTimeline {...props} />
      <PrimeOfferBox {...props} />
      <Terms {...props} />
      {!canceledPrime && (
        <PrimeLinkButton text="não quero continuar com o prime" onPress={() => setLeaving(true)} />
      )}
      <CancellationModal visible={leaving} onHide={() => setLeaving(false)} {...props.subscription} />
    </>
  )
}

function Terms({ configs }: PrimePartProps) {
  const open = useOpener()
  const terms = `${BrandManager.brand}://navigation/${String(configs.conditions_url)}`
  return <PrimeLinkButton text="ver termos e condições" onPress={() => open({ deeplink: terms })} />
}

const page: ViewStyle = { flex: 1, backgroundColor: 'white' }
const title: TextStyle = {
  margin: 20,
  fontSize: 20,
  lineHeight: 26,
  fontWeight: 'bold',
  textAlign: 'center',
  color: '#333',
}
