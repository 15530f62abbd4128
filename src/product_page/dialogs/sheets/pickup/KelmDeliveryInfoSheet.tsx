/*
 * Chooses the content by the type in the dialog's params. "pickupStoreScheduled" gets the fixed
 * blocks of scheduledPickup, and other types, or none, get two tabs of steps.
 */
import { Tab, Tabs } from '../../../../design_kit'
import { strong } from '../../../sections/shared/Sentence'
import { TodayTitle } from '../../../sections/shared/TodayTitle'
import { useFeature } from '../../../store/pageHooks'
import type { DialogProps } from '../../dialogs'
import { InfoSheet } from '../InfoSheet'
import { deliverySteps, pickupSteps } from './kelmSteps'
import { scheduledPickup } from './scheduledPickup'
import { StepGuide } from './StepGuide'

/** How the chain's stores hand products over or deliver them; some stores book a day. */
export function KelmDeliveryInfoSheet(dialog: DialogProps) {
  // Read before the early return below, so the hook runs whatever the type is.
  const isTitled = useFeature('showPickupStoreTitle')
  const type = dialog.params?.type
  if (type === 'pickupStoreScheduled') return <InfoSheet {...dialog} blocks={scheduledPickup()} />
  // Both tabs receive this flag, so the two guides agree on whether the product is sold as
  // "exclusive".
  const isOnlyInStores = type === 'exclusive'
  return (
    <InfoSheet
      {...dialog}
      blocks={[
        { drawn: isTitled && <TodayTitle>Pegue ou receba</TodayTitle> },
        {
          words: ['Saiba tuuudo sobre as entregas ', strong('mais rápidas'), ' do Brasil! É só aqui ;)'],
        },
        {
          drawn: (
            <Tabs spacing="sm">
              <Tab heading="pegue na loja">
                <StepGuide guide={pickupSteps} isOnlyInStores={isOnlyInStores} />
              </Tab>
              <Tab heading="receber em casa">
                <StepGuide guide={deliverySteps} isOnlyInStores={isOnlyInStores} />
              </Tab>
            </Tabs>
          ),
        },
      ]}
    />
  )
}
