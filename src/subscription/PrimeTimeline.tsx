import { View, type TextStyle, type ViewStyle } from 'react-native'
import { Text } from '../brand_views'
import { Separator } from '../design_kit'
import { PrimeProgressBar } from './PrimeProgressBar'
import { isActive, type PrimePartProps, type Subscription } from './subscriptionRules'

/** From when to when the subscription lasts, and how far it has come. */
export function PrimeTimeline(props: PrimePartProps) {
  const { subscription } = props
  const { start, expiration, type } = subscription
  return (
    <>
      {isActive(subscription) && <Separator spacing={null} />}
      <View style={area}>
        <View style={row}>
          <Day name="início" date={start} />
          <Day name="término" date={expiration} />
        </View>
        <PrimeProgressBar {...props} />
        {isActive(subscription) && type === 'TRIAL' && <Text style={note}>{noteOf(subscription)}</Text>}
      </View>
    </>
  )
}

const Day = ({ name, date }: { name: string; date: string | null }) => (
  <View>
    <Text style={{ fontSize: 13, color: '#666' }}>{name}</Text>
    <Text style={{ fontSize: 16, fontWeight: 'bold', color: '#333' }}>{date}</Text>
  </View>
)

const noteOf = ({ canceledPrime, expiration }: Subscription) =>
  canceledPrime
    ? `Seu período gratuito está ativo até o dia ${expiration}. Se quiser aproveitar ainda mais, pode contratar o Dorer por um ano a qualquer momento!`
    : `Seu período gratuito está ativo. Em ${expiration} seu cartão de crédito será cobrado R$79,90 por 1 ano de assinatura.`

const area: ViewStyle = { padding: 20 }
const row: ViewStyle = { flexDirection: 'row', justifyContent: 'space-between' }
const note: TextStyle = { fontSize: 14, lineHeight: 20, textAlign: 'center', color: '#666' }
