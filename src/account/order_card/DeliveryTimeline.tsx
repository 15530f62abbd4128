import { View, type TextStyle, type ViewStyle } from 'react-native'
import { BrandManager } from '../../core/brand'
import { BrandText } from '../text/BrandText'
import type { TimelineStep } from './OrderEntry'
import { statusColor } from './statusColor'

/** The steps of a delivery in a row, coloured up to the current one. */
export function DeliveryTimeline({ timeline, actualEvent }: DeliveryTimelineProps) {
  if (!Array.isArray(timeline) || !timeline.length) return null
  const reached = timeline.findIndex(({ id }) => id === actualEvent)
  const colour = statusColor(actualEvent, BrandManager.brand)
  const inkOf = (place: number) => (place <= reached ? colour : pale)
  return (
    <View style={band}>
      {timeline.map(({ name }, place) => (
        <View key={place} style={step}>
          <View style={rail}>
            <View style={[line, { backgroundColor: place ? inkOf(place) : 'transparent' }]} />
            <View style={[dot, place === reached && current, { backgroundColor: inkOf(place) }]} />
            <View
              style={[
                line,
                { backgroundColor: place < timeline.length - 1 ? inkOf(place + 1) : 'transparent' },
              ]}
            />
          </View>
          <BrandText
            content={name}
            numberOfLines={2}
            fontType={place === reached ? 'bold' : undefined}
            style={[label, place === reached && { color: '#333' }]}
          />
        </View>
      ))}
    </View>
  )
}
type DeliveryTimelineProps = { timeline?: TimelineStep[]; actualEvent?: string }

const pale = '#d5d5d5'
const band: ViewStyle = { height: 60, flexDirection: 'row', paddingHorizontal: 4, marginTop: 4 }
const step: ViewStyle = { flex: 1, alignItems: 'center' }
const rail: ViewStyle = { height: 18, alignSelf: 'stretch', flexDirection: 'row', alignItems: 'center' }
const line: ViewStyle = { flex: 1, height: 2 }
const dot: ViewStyle = { width: 10, height: 10, borderRadius: 5 }
const current: ViewStyle = { width: 16, height: 16, borderRadius: 8 }
const label: TextStyle = {
  marginTop: 4,
  paddingHorizontal: 2,
  fontSize: 11,
  lineHeight: 14,
  color: '#767676',
  textAlign: 'center',
}
