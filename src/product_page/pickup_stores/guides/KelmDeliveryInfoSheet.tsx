import { Tab, Tabs } from '../../../design_kit'
import { Sentence, strong } from '../../shared/Sentence'
import { TodayTitle } from '../../shared/TodayTitle'
import { useFeature } from '../../store/pageHooks'
import type { DialogProps } from '../../shared/DialogProps'
import { InfoSheet } from '../../shared/InfoSheet'
import { deliverySteps, pickupSteps } from './kelmSteps'
import { ScheduledPickup } from './ScheduledPickup'
import { StepGuide } from './StepGuide'

/** Explains pickup and delivery from the chain's stores, some of which schedule the pickup. */
export const KelmDeliveryInfoSheet = (dialog: DialogProps) => (
  <InfoSheet name="Como pegar ou receber hoje" {...dialog}>
    {dialog.params?.type === 'pickupStoreScheduled' ? (
      <ScheduledPickup />
    ) : (
      <TodaysService isOnlyInStores={dialog.params?.type === 'exclusive'} />
    )}
  </InfoSheet>
)

function TodaysService({ isOnlyInStores }: { isOnlyInStores: boolean }) {
  const isTitled = useFeature('showPickupStoreTitle')
  return (
    <>
      {isTitled && <TodayTitle>Pegue ou receba</TodayTitle>}
      <Sentence
        size="sm"
        words={['Saiba tuuudo sobre as entregas ', strong('mais rápidas'), ' do Brasil! É só aqui ;)']}
      />
      <Tabs spacing="sm">
        <Tab heading="pegue na loja">
          <StepGuide guide={pickupSteps} isOnlyInStores={isOnlyInStores} />
        </Tab>
        <Tab heading="receber em casa">
          <StepGuide guide={deliverySteps} isOnlyInStores={isOnlyInStores} />
        </Tab>
      </Tabs>
    </>
  )
}
