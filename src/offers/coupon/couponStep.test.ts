import { replaceQuestion } from './couponNotices'
import { couponStep } from './couponStep'

test.each([
  ['goes into an empty cart', 'CASA10', '', true, 'apply'],
  ['asks before it takes the place of another', 'CASA10', 'VOLTE30', true, 'question'],
  ['is there already, however it was written', 'casa10', 'CASA10', true, 'nothing'],
  ['is there already, also for a visitor', 'CASA10', 'CASA10', false, 'nothing'],
  ['waits for a login, whatever the cart holds', 'CASA10', 'VOLTE30', false, 'login'],
])('a coupon %s', (_case, coupon, current, isLogged, step) => {
  expect(couponStep(coupon, current, isLogged)).toBe(step)
})

test.each([
  ['ovra', 'Opa...', 'Quer'],
  ['teka', 'Olha só...', 'Prefere'],
] as const)('%s asks in its own words, and special characters in codes do no harm', (brand, title, word) => {
  expect(replaceQuestion(brand, '$&{newCoupon}', 'casa10')).toEqual({
    title,
    body: `Você já tá com o cupom $&{newCoupon} ativado. ${word} trocar pelo CASA10?`,
  })
})
