import { useState } from 'react'
import { View } from 'react-native'
import { PreviewCarousel, textsOf, type PublishedItem } from '../../../content_engine'
import { Text } from '../../../design_kit'
import { dayHeading, isToday } from './schedule'
import { ScheduleItem } from './ScheduleItem'

/** The television programme of a week, a slide for each day; it opens on today. */
export function ZembaProgrammingGuide({ children }: ZembaProgrammingGuideProps) {
  const [now] = useState(() => Date.now())
  const days = (children ?? []).map((day) => ({ ...textsOf(day, 'scheduleDate'), programmes: day.children }))
  return (
    <PreviewCarousel
      items={days}
      activeSlideAlignment="start"
      showPagination={false}
      firstItem={Math.max(
        days.findIndex((day) => isToday(day, now)),
        0,
      )}
      renderItem={(day) => (
        <View>
          <Text strong size="xl" textAlign="center" style={{ marginVertical: 20 }}>
            {dayHeading(day)}
          </Text>
          {day.programmes?.map((programme, index) => (
            <ScheduleItem
              key={programme._id ?? index}
              programme={textsOf(programme)}
              isFirst={!index}
              day={day}
            />
          ))}
        </View>
      )}
    />
  )
}
/** The published days, each with its programmes. */
type ZembaProgrammingGuideProps = { children?: PublishedItem[] }
