import type { BffComponent } from '../../bff/protocol'
import { FreightBoxPlaceholder } from '../../views/freight/FreightBoxPlaceholder'
import { FreightCard } from '../../views/freight/FreightCard'
import { VirtualProducts } from '../../views/freight/PlainDelivery'
import { useGoToDelivery } from '../useGoToDelivery'
import { DeliveryError } from './DeliveryError'
import { DELIVERY_BFF_COMPONENT_BEHAVIOURS, readDelivery } from './deliveryPayload'
import { DeliveryRow } from './DeliveryRow'

const { LOADING, VIRTUAL, ERROR } = DELIVERY_BFF_COMPONENT_BEHAVIOURS

/** The delivery's place and time. A press opens the choice of delivery, if there is one. */
export function BffDeliveryBlock({ behaviour = '', payload }: BffComponent) {
  const goToDelivery = useGoToDelivery()
  const fixed = fixedRow(behaviour)
  return (
    <FreightCard onPress={fixed ? undefined : goToDelivery}>
      {fixed ?? <DeliveryRow behaviour={behaviour} payload={readDelivery(payload)} />}
    </FreightCard>
  )
}

/** The content in states where there is no delivery to choose. */
function fixedRow(behaviour: string) {
  if (behaviour === LOADING) return <FreightBoxPlaceholder />
  if (behaviour === ERROR) return <DeliveryError />
  return behaviour === VIRTUAL ? <VirtualProducts /> : undefined
}
