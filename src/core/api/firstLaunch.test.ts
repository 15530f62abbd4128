/*
 * Checks when the first-launch coupon may be shown and how it is picked out of a page's blocks.
 * The first table starts from the one case that shows it and changes a single condition in each
 * further row.
 */
import { startPhone } from '../../../testing/phone'
import { FirstLaunchService } from './firstLaunch'

/**
 * Replaces the default configuration, under which the other rows run with the coupon switched on.
 */
const disabled = { features: { firstLaunchCoupon: { enabled: false } } }

test.each([
  ['shows on a first launch', true, {}, {}, true],
  ['is not shown twice', true, { FIRST_LAUNCH_COUPON_SHOWED: 'BEMVINDO15' }, {}, false],
  ['is not shown later on', false, {}, {}, false],
  ['is not shown when switched off', true, {}, disabled, false],
])('the coupon %s', async (_case, firstLaunch, stored, remoteConfigs, expected) => {
  const { shell } = startPhone({ remoteConfigs })
  shell.firstLaunch = firstLaunch
  // Fills the storage before asking, as though the coupon had been shown earlier.
  Object.assign(shell.storage, stored)
  expect(await FirstLaunchService.canShowFirstLaunchCoupon()).toBe(expected)
})

test('the coupon is found among the blocks of a page', () => {
  const coupon = { isFirstLaunch: 'sim', coupon: 'BEMVINDO15' }
  const blocks = [
    null,
    { type: 'cupom', content: { children: coupon } },
    { type: 'cross-cupom', content: { children: { isFirstLaunch: 'não' } } },
    { type: 'cross-cupom', content: { children: coupon } },
  ]
  expect(FirstLaunchService.getFirstLaunchCoupon(blocks)).toBe(coupon)
  // The first three blocks each miss something: one is null, one has the marker but the wrong
  // type, and one has the right type but says 'não'.
  expect(FirstLaunchService.getFirstLaunchCoupon(blocks.slice(0, 3))).toBeNull()
})
