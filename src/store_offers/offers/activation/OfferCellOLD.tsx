/*
 * Puts the activation button together with the two dialogs that may follow a press.
 * `useActivation` does the work and holds the state; this component only spreads it over its
 * children and hands their presses back.
 */
import { View } from 'react-native'
import type { KelmOfferRecord } from '../KelmOfferRecord'
import type { ButtonVariant } from './buttonLooks'
import { CpfRequestModal } from './CpfRequestModal'
import { DiscountActivatedModal } from './DiscountActivatedModal'
import { OfferActivateButton } from './OfferActivateButton'
import { useActivation } from './useActivation'

/** The button that activates an offer, with all that it may have to ask or tell. */
export function OfferCellOLD({ offer, screen, variant, index }: OfferCellProps) {
  const activation = useActivation(offer, screen, index)
  // `dialog` holds one value at a time, so the notice and the CPF request can't be visible
  // together. Both kinds of notice use the same modal, which `firstTime` tells apart.
  const { dialog, closeDialog, isBusy } = activation
  return (
    <View style={{ width: '100%' }}>
      <OfferActivateButton
        offerName={offer.description}
        title="ativar desconto"
        busyTitle="ativando..."
        variant={variant}
        isBusy={isBusy}
        isActivated={activation.isActivated}
        onPress={activation.activateOffer}
      />
      <DiscountActivatedModal
        visible={dialog === 'firstNotice' || dialog === 'notice'}
        firstTime={dialog === 'firstNotice'}
        onRequestClose={closeDialog}
      />
      <CpfRequestModal
        visible={dialog === 'cpf'}
        isBusy={isBusy}
        onCancel={closeDialog}
        onConfirm={activation.confirmCpf}
      />
    </View>
  )
}
type OfferCellProps = {
  offer: KelmOfferRecord
  /** Where it stands, for analytics. */
  screen: string
  variant?: ButtonVariant
  index?: number
}
