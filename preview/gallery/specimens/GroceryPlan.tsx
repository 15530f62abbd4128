/*
 * Shows the offer of the subscription as a banner and as a card with its benefits.
 */
import { PrimeOfferBanner } from '../../../src/grocery/plan/PrimeOfferBanner'
import { PrimePlanCard } from '../../../src/grocery/plan/PrimePlanCard'
import { appActions } from '../../../src/grocery/store/appSlice'
import { InGrocery } from '../InGrocery'
import type { Specimens } from '../specimen'

/**
 * The banner example first sets a user with has_orders true, the customer its title speaks of. The
 * card needs no such start, because its logo, link and benefits come as props.
 */
export const specimens: Specimens = {
  'the subscription, for who has bought before': (
    <InGrocery begin={(dispatch) => dispatch(appActions.setUser({ id: 1, has_orders: true }))}>
      <PrimeOfferBanner />
    </InGrocery>
  ),
  'the subscription in a row, and more about it': (
    <InGrocery>
      <PrimePlanCard
        primeLogo="ICON_FENNU_IMG"
        primeLink="https://fennumarket.example/prime"
        primeBenefits={[
          { icon: 'ICON_ORDERS', label: 'Entregas sem taxa em todos os mercados' },
          { icon: 'ICON_COUPON', label: 'Ofertas só para quem assina' },
          { icon: 'ICON_GIFT', label: 'Um brinde a cada dez compras' },
        ]}
      />
    </InGrocery>
  ),
}
