import { View, type ViewStyle } from 'react-native'
import { Line, Svg } from 'react-native-svg'
import { elapsedShare, type PrimePartProps } from './subscriptionRules'
import { red } from './SubscriptionButton'

/** The part of the period that has gone by, on a dashed track. */
export function PrimeProgressBar({ configs, subscription }: PrimePartProps) {
  const share = elapsedShare(subscription, configs)
  const backgroundColor = (subscription.remaining ?? 0) > 0 ? '#96C82D' : red
  return (
    <View style={track}>
      <Svg width="100%" height={18} style={{ position: 'absolute' }}>
        <Line
          x1="2%"
          y1={9}
          x2="98%"
          y2={9}
          stroke={grey}
          strokeWidth={5}
          strokeDasharray="5 9"
          strokeLinecap="round"
        />
      </Svg>
      <View style={[end, { left: 0, backgroundColor: grey }]} />
      <View style={[end, { right: 0, backgroundColor: red }]} />
      <View style={[bar, { width: `${share * 94}%`, backgroundColor }]}>
        {share < 1 && <View style={[marker, { backgroundColor }]} />}
      </View>
    </View>
  )
}

const grey = '#AEAEAE'
const track: ViewStyle = { height: 18, marginVertical: 16, justifyContent: 'center' }
const end: ViewStyle = { position: 'absolute', width: 10, height: 10, borderRadius: 5 }
const bar: ViewStyle = { height: 5, borderRadius: 3, justifyContent: 'center' }
const marker: ViewStyle = { position: 'absolute', right: -9, width: 18, height: 18, borderRadius: 9 }
