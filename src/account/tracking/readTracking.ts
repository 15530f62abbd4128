import { fieldsOf, listOf, readText } from '../../core/answers'
import type { CarrierItem, TimelineEvent, TrackingRecord } from './TrackingRecord'

type Action = NonNullable<CarrierItem['mainAction']>
type Step = NonNullable<TimelineEvent['steps']>[number]

/** Where a delivery is. */
export const readTracking = fieldsOf<{ tracking?: TrackingRecord }>({
  tracking: fieldsOf<TrackingRecord>({
    description: readText,
    images: listOf(fieldsOf<{ href?: string }>({ href: readText })),
    item: fieldsOf<CarrierItem>({
      name: readText,
      description: readText,
      label: readText,
      mainAction: fieldsOf<Action>({
        name: readText,
        resource: fieldsOf<NonNullable<Action['resource']>>({ href: readText }),
      }),
    }),
    timeline: fieldsOf<NonNullable<TrackingRecord['timeline']>>({
      events: listOf(
        fieldsOf<TimelineEvent>({
          id: readText,
          status: readText,
          description: readText,
          steps: listOf(fieldsOf<Step>({ date: readText, description: readText, name: readText })),
        }),
      ),
    }),
  }),
})
