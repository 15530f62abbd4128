import { View, type TextStyle, type ViewStyle } from 'react-native'
import { Svg } from '../../design_kit'
import { BrandText } from '../text/BrandText'
import type { TimelineEvent } from './TrackingRecord'

/** The delivery's events, first to last. */
export const TrackingTimeline = ({ events }: { events: TimelineEvent[] }) => (
  <View style={list}>
    {events.map((event, place) => (
      <View key={place} style={row}>
        <Rail event={event} isLast={place === events.length - 1} />
        <View style={column}>
          <BrandText accessibilityRole="header" content={event.description} fontType="bold" style={title} />
          {event.steps?.map(({ date, description }, step) => (
            <BrandText
              key={step}
              content={date ? `*${date}* ${description ?? ''}` : description}
              style={text}
            />
          ))}
        </View>
      </View>
    ))}
  </View>
)

/** The vertical line of a row, with the event's icon at its top. */
function Rail({ event, isLast }: { event: TimelineEvent; isLast: boolean }) {
  const end = event.id === 'DELIVERED' && event.status ? ends[event.status] : undefined
  if (!end) {
    return (
      <View style={rail}>
        <View style={[line, { backgroundColor: isLast ? 'transparent' : green }]} />
        <View style={circle} />
      </View>
    )
  }
  return (
    <View style={rail}>
      {end.line ? (
        <View style={[line, { backgroundColor: end.line }]} />
      ) : (
        <Dots steps={event.steps?.length ?? 0} />
      )}
      <View style={sign}>
        <Svg image={end.icon} width={22} height={22} fill={end.ink} />
      </View>
    </View>
  )
}

const Dots = ({ steps }: { steps: number }) => (
  <View style={dots}>
    {Array.from({ length: Math.ceil(3.5 * steps) + 6 }, (_, place) => (
      <View key={place} style={dot} />
    ))}
  </View>
)

const green = '#96C82D'
const ends: Record<string, { line?: string; icon: string; ink: string }> = {
  DONE: { line: '#A1C64B', icon: 'icon-map-reference', ink: green },
  TODO: { icon: 'icon-map-reference', ink: '#AEAEAE' },
  CANCELED: { line: '#E10014', icon: 'icon-close', ink: '#E10014' },
}

const list: ViewStyle = { padding: 16, paddingTop: 24 }
const row: ViewStyle = { flexDirection: 'row' }
const column: ViewStyle = { flex: 1, gap: 15, paddingLeft: 12, paddingBottom: 28 }
const title: TextStyle = { fontSize: 20, lineHeight: 24, color: '#000' }
const text: TextStyle = { fontSize: 16, lineHeight: 21, color: '#505050' }
const rail: ViewStyle = { width: 24, alignItems: 'center' }
const line: ViewStyle = { position: 'absolute', top: 4, bottom: -4, width: 3 }
const circle: ViewStyle = {
  marginTop: 3,
  width: 19,
  height: 19,
  borderRadius: 10,
  borderWidth: 2,
  borderColor: '#fff',
  backgroundColor: green,
}
const sign: ViewStyle = { paddingVertical: 2, backgroundColor: '#fff' }
const dots: ViewStyle = {
  position: 'absolute',
  top: 0,
  bottom: 0,
  gap: 2.5,
  justifyContent: 'flex-end',
  overflow: 'hidden',
}
const dot: ViewStyle = { width: 4, height: 4, borderRadius: 2, backgroundColor: '#AEAEAE' }
