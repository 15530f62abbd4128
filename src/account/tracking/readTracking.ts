import { recordOf, listOf, readText } from '../../core/answers'
import type { CarrierItem, TimelineEvent, TrackingRecord } from './TrackingRecord'

type Action = NonNullable<CarrierItem['mainAction']>
type Step = NonNullable<TimelineEvent['steps']>[number]

/** Reads the state of a delivery. */
export const readTracking = recordOf<{ tracking?: TrackingRecord }>({
  tracking: recordOf<TrackingRecord>({
    description: readText,
    images: listOf(recordOf<{ href?: string }>({ href: readText })),
    item: recordOf<CarrierItem>({
      name: readText,
      description: readText,
      label: readText,
      mainAction: recordOf<Action>({
        name: readText,
        resource: recordOf<NonNullable<Action['resource']>>({ href: readText }),
      }),
    }),
    timeline: recordOf<NonNullable<TrackingRecord['timeline']>>({
      events: listOf(
        recordOf<TimelineEvent>({
          id: readText,
          status: readText,
          description: readText,
          steps: listOf(recordOf<Step>({ date: readText, description: readText, name: readText })),
        }),
      ),
    }),
  }),
})
