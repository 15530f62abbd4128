import { Text } from '../../design_kit'
import type { ProductFreightOption } from '../store/entities/freightRecord'
import { useConfiguration, useFeature } from '../store/pageHooks'
import {
  getTimeToDeliveryMessageDesktop,
  getTimeToDeliveryMessageRange,
  getTimeToDeliveryMessageType,
} from './deliveryWords'

/** When a delivery arrives, in days or as the quote's dates. */
export function DeliveryTime({ option, launch }: { option: ProductFreightOption; launch?: string | null }) {
  const configuration = useConfiguration()
  if (!useFeature('freightFinalDateMessage'))
    return <Text>{getTimeToDeliveryMessageDesktop(configuration, option, launch)}</Text>
  return (
    <Text>
      <Text strong>{getTimeToDeliveryMessageType(option)?.toLowerCase()}</Text>
      {getTimeToDeliveryMessageRange(configuration, option, launch)}
    </Text>
  )
}
