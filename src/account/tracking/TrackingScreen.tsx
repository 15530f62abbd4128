import { ScrollView, type ViewStyle } from 'react-native'
import { AccountMessageView } from '../views/AccountMessageView'
import { AccountSpinner } from '../views/AccountSpinner'
import { CarrierDetails } from './CarrierDetails'
import { TrackingHeader } from './TrackingHeader'
import type { TrackingEntry } from './TrackingRecord'
import { TrackingTimeline } from './TrackingTimeline'
import { useTracking } from './useTracking'

/** The progress of one delivery, from the order to the hand-over. */
export function TrackingScreen() {
  const { loading, loadingFailed, tracking, load } = useTracking()
  if (loading) return <AccountSpinner />
  if (loadingFailed) return <AccountMessageView onPressButton={() => void load()} />
  return (
    <ScrollView style={page} contentContainerStyle={foot}>
      {tracking.map((entry) => (
        <Entry key={entry.id} entry={entry} />
      ))}
    </ScrollView>
  )
}

function Entry({ entry }: { entry: TrackingEntry }) {
  switch (entry.id) {
    case 'TRACKING_DETAIL':
      return <TrackingHeader {...entry} />
    case 'TRACKING_ITEM':
      return <CarrierDetails item={entry.item} />
    case 'TRACKING_TIMELINE':
      return <TrackingTimeline events={entry.timeline.events ?? []} />
  }
}

const page: ViewStyle = { flex: 1, backgroundColor: '#fff' }
const foot: ViewStyle = { paddingBottom: 32 }
