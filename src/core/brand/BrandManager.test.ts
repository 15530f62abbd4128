/*
 * Checks how the running brand is set, how instances differ from it and how plug-ins are found.
 * The brand is static state shared by these tests, so each calls `init` before it looks at
 * anything.
 */
import { BrandManager } from './BrandManager'
import { EmptyView } from './EmptyView'

// The flags are in the order isOvra, isTeka, isPilo, isVrun, and exactly one is true.
test.each([
  ['ovra', 'ovrana', '#f80032', [true, false, false, false]],
  ['teka', 'tekamar', '#0433FF', [false, true, false, false]],
  ['pilo', 'pilostra', '#FE8328', [false, false, true, false]],
  ['vrun', 'vrunela', '#4D1D78', [false, false, false, true]],
])('%s has its name, colours and flag', (brand, name, primary, flags) => {
  BrandManager.init(brand)
  const { isOvra, isTeka, isPilo, isVrun, brandName, colors } = BrandManager
  expect([isOvra, isTeka, isPilo, isVrun]).toEqual(flags)
  expect(brandName).toBe(name)
  expect(colors).toMatchObject({ primary, gray: '#999' })
})

test('an instance gives another look and leaves the running brand alone', () => {
  BrandManager.init('pilo', { isIos: true })
  expect(new BrandManager('teka').colors.primary).toBe('#0433FF')
  // Without an argument, an instance takes the brand set by the latest `init`.
  expect(new BrandManager().colors.primary).toBe('#FE8328')
  expect(BrandManager.colors.primary).toBe('#FE8328')
  // `isIos` clears the font family on the running brand only; a new instance still has it.
  expect(BrandManager.font.family).toBeUndefined()
  expect(new BrandManager().font.family).toBe('Roboto')
})

test('an unknown brand keeps the greys alone', () => {
  BrandManager.init('nova')
  expect(BrandManager.colors).toMatchObject({ lightGray: '#ccc' })
  // The colours are replaced rather than merged, so pilo's primary from the test before doesn't
  // linger.
  expect(BrandManager.colors.primary).toBeUndefined()
})

test('a plug-in loads once, when it is first asked for', () => {
  const Stamp = () => null
  const load = jest.fn(() => Stamp)
  BrandManager.init('vrun', { brandPlugins: [{ name: 'ProductCell.FirstLine', moduleCall: load }] })
  expect(BrandManager.hasPlugin('ProductCell.FirstLine')).toBe(true)
  // Asking whether a plug-in exists must not load its module.
  expect(load).not.toHaveBeenCalled()
  expect(BrandManager.getPlugin('ProductCell.FirstLine')).toBe(Stamp)
  expect(BrandManager.getPlugin('ProductCell.FirstLine')).toBe(Stamp)
  expect(load).toHaveBeenCalledTimes(1)
})

test('a slot that the brand lacks gives the fallback', () => {
  const Other = () => null
  // An empty list replaces the plug-ins registered by the previous test; leaving the option out
  // would keep them.
  BrandManager.init('pilo', { brandPlugins: [] })
  expect(BrandManager.hasPlugin('ProductCell.FirstLine')).toBe(false)
  expect(BrandManager.getPlugin('ProductCell.FirstLine')).toBe(EmptyView)
  expect(BrandManager.getPlugin('ProductCell.FirstLine', Other)).toBe(Other)
})
