/*
 * Checks the promotion page against components put into the store by hand. The table covers which
 * cards, titles and amounts show for each mix of components, and the last test covers rules that
 * don't load.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react-native'
import { ToastAndroid } from 'react-native'
import { startPhone } from '../../../testing/phone'
import { basketStore } from '../store/basketStore'
import { actionCreators } from '../store/paymentDomain'
import { getLocale } from '../texts/getLocale'
import { BasketThemeProvider } from '../theme/BasketThemeProvider'
import { CouponPromotionScreen } from './CouponPromotionScreen'

/**
 * The title, the suggestions and the summary depend on this component being visible, so the last
 * row of the table leaves it out.
 */
const visible = { rel: 'summary', behaviour: 'VISIBLE', payload: { products: { total: 100 } } }
const applied = { rel: 'applied-coupon', payload: { couponId: 'MEU', discount: 15.5 } }
const promotion = (payload: object) => ({ rel: 'coupon-promotion', payload })

// Each row gives its name, the components, the texts that must show and those that must not. In
// the third row the asterisk of "R$ 100,00*" tells the minimum price from the order's total, which
// is 100 as well.
test.each<[name: string, components: object[], shown: (string | RegExp)[], hidden: (string | RegExp)[]]>([
  [
    'the applied one',
    [visible, applied],
    ['o cupom que você aplicou :)', 'Remover', '- R$ 15,50'],
    ['Aplicar'],
  ],
  [
    'one that fits beside it',
    [visible, applied, promotion({ eligibleCoupon: { id: 'NOVO' } })],
    ['escolha um dos cupons disponíveis para você :)', 'NOVO', 'Aplicar', 'Remover'],
    [],
  ],
  [
    'those of a larger basket',
    [visible, promotion({ nextEligibleCoupons: [{ couponId: 'MAIS', minPrice: 100 }] })],
    [/aproveite um cupom/, 'MAIS', 'R$ 100,00*'],
    ['Aplicar', 'Remover', '- R$ 0,00'],
  ],
  ['the card alone without a summary', [applied], ['MEU'], [/aplicou/, 'total do pedido']],
])('coupons on offer: %s', (_name, components, shown, hidden) => {
  const phone = startPhone()
  // Dispatched before drawing, so the first drawing already has the components and the checks
  // below needn't wait.
  basketStore.dispatch(actionCreators.BFF.createFulfilledAction({ components }))
  phone.draw(
    <BasketThemeProvider brand="pilo">
      <CouponPromotionScreen />
    </BasketThemeProvider>,
  )
  // getByText also fails on a second match, so each of these texts has to appear exactly once.
  for (const text of shown) expect(screen.getByText(text)).toBeTruthy()
  for (const text of hidden) expect(screen.queryByText(text)).toBeNull()
})

test('rules that fail to load open no empty dialog', async () => {
  jest.spyOn(console, 'warn').mockImplementation()
  // The notice for a refused step appears as a toast, so the spy both silences it and counts it.
  const tell = jest.spyOn(ToastAndroid, 'show').mockImplementation()
  const phone = startPhone()
  await phone.breakBackEnd({ match: 'coupon-promotion-rules', status: 503 })
  basketStore.dispatch(actionCreators.BFF.createFulfilledAction({ components: [visible] }))
  phone.draw(
    <BasketThemeProvider brand="pilo">
      <CouponPromotionScreen />
    </BasketThemeProvider>,
  )
  fireEvent.press(screen.getByText(getLocale().coupon.viewCouponRules))
  // The notice comes after the failed request, so waiting for it makes sure that the check of the
  // modal doesn't run too early.
  await waitFor(() => expect(tell).toHaveBeenCalledTimes(1))
  expect(basketStore.getState().modal.visibility).toBe(false)
})
