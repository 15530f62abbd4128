/*
 * Shows three coupon cards that apply themselves to the gallery's cart. A card reports its coupon
 * through `setLastCoupon`, and `Coupons` passes it on to the cards through their handles, so that
 * they can agree on which one counts.
 */
import { useRef } from 'react'
import { View } from 'react-native'
import { NativeBridge } from '../../../src/core/shell'
import { showToast } from '../../../src/platform/toast'
import { CrossCupom, type CouponHandle } from '../../../src/vertical_widgets'
import type { Specimens } from '../specimen'

const backEnds = `${location.origin}/worlds/gallery`
/**
 * The colours lack the "#" because they also go into the path of the picture; it is added for the
 * background.
 */
const coupons = [
  ['CASA10', '10% para a casa', 'sofa+lamp', '1f7a4d', 'Vale em móveis e decoração a partir de R$ 300'],
  ['bemvindo5', '5% em tudo', 'bag+headphone', '2f4fb0', 'Vale uma vez por cliente'],
  ['VERAO2019', 'verão 2019', 'tent+bike', 'b8531c', ''],
] as const

/** Tells all cards which coupon was applied last. */
function Coupons() {
  const last = useRef('')
  // React may call a ref with null when a card goes away, hence the null values and the `card?.`
  // below.
  const cards = useRef(new Map<string, CouponHandle | null>())
  function remember(applied: string) {
    // Set before the cards are told, so that a card which asks `getLastCoupon` in response gets
    // the new code. A ref changes without a new render.
    last.current = applied
    cards.current.forEach((card) => card?.couponChanged(applied))
  }
  return (
    <View>
      {coupons.map(([coupon, title, shapes, colour, infoText]) => (
        <CrossCupom
          key={coupon}
          ref={(card) => void cards.current.set(coupon, card)}
          data={{
            coupon,
            image: `${location.origin}/pictures/banner/750x280/${colour}/${shapes}/${encodeURIComponent(title)}/%20.svg`,
            backgroundColor: `#${colour}`,
            infoText,
            infoTextColor: 'white',
            imageLink: 'categoria/moveis',
          }}
          cartEndpoint={`${backEnds}/cart/cart`}
          getCartId={async () => (await NativeBridge.CartManager.getCartId()) ?? null}
          getLastCoupon={async () => last.current}
          setLastCoupon={remember}
          logCouponActivated={(applied) => showToast(`Cupom ${applied} aplicado`)}
          onPressImage={(link) => showToast(`Abrir ${link}`)}
        />
      ))}
    </View>
  )
}

export const specimens: Specimens = {
  'coupons for the cart, of which it takes one; the last has ended': <Coupons />,
}
