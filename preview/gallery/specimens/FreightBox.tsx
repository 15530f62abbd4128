/*
 * Shows the header of the basket that tells where the order goes, for each kind of delivery and
 * before one is known. `Header` starts from a delivery to an address, and the specimens change
 * `freightBoxState` or the details to reach the other cases.
 */
import type { ComponentProps } from 'react'
import { FreightHeader } from '../../../src/basket/views/freight/FreightHeader'
import { InBasket } from '../InBasket'
import type { Specimens } from '../specimen'

const nothing = () => undefined
/**
 * Holds the address of the customer and that of the store side by side, so one object serves
 * delivery and pickup.
 */
const details: ComponentProps<typeof FreightHeader>['selectedFreightDetailsProps'] = {
  displayMode: 'ADDRESS',
  selectedAddress: { id: 'a1', address: 'Avenida Paulista', number: '1578', additionalInfo: 'apto 92' },
  freightTimeMessage: 'até 3 dias úteis',
  storeDeliveryDetails: {
    name: 'Loja Augusta',
    address: { address: 'Rua Augusta', number: '1508', neighborhood: 'Consolação' },
  },
}

/**
 * A specimen's props are spread last and replace whole values, so one that changes a detail must
 * spread `details` again, as the postal code does. Without that, the other details would be gone.
 */
const Header = (header: Partial<ComponentProps<typeof FreightHeader>>) => (
  <InBasket style={{ paddingTop: 0 }}>
    <FreightHeader
      freightStatus="FULFILLED"
      freightBoxState="SELECTED"
      selectedFreightDetailsProps={details}
      physicalProduct
      isPickupInStoreElegible={false}
      shouldShowShipFromStoreBanner={false}
      isShipFromStoreTodayEnabled={false}
      shipFromStorePrice={0}
      onSelectShipFromStore={nothing}
      onNavigate={nothing}
      {...header}
    />
  </InBasket>
)

export const specimens: Specimens = {
  'to an address': <Header />,
  'to a postal code, with what a store nearby offers': (
    <Header
      selectedFreightDetailsProps={{ ...details, displayMode: 'ZIPCODE', selectedCep: '01310100' }}
      shouldShowShipFromStoreBanner
      shipFromStorePrice={9.9}
    />
  ),
  'sent by a store': <Header freightBoxState="SHIP_FROM_STORE" />,
  'picked up in a store': <Header freightBoxState="PICK_UP_IN_STORE" isPickupInStoreElegible />,
  'nothing to deliver': <Header freightBoxState="VIRTUAL_PRODUCTS" physicalProduct={false} />,
  'no place yet': <Header freightBoxState="UNSELECTED" />,
  loading: <Header freightBoxState="LOADING" />,
}
