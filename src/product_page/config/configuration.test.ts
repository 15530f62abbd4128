/*
 * Checks what `productConfigurationOf` builds for a brand and what `withShellSettings` changes in
 * it. The tests share one `pilo` configuration, which works because merging returns a new object
 * and leaves its input alone; a test that changed `builtIn` in place would spoil the ones after
 * it. Switches, addresses and experiments are merged name by name, while versions and category
 * lists are taken from the shell or reset.
 */
import { isEnabled } from './isEnabled'
import { productConfigurationOf } from './productConfiguration'
import { withShellSettings } from './shellSettings'

const builtIn = productConfigurationOf('pilo')

test("carries the brand's own names, cards and addresses", () => {
  expect(productConfigurationOf('ovra')).toMatchObject({
    brandNick: 'ovra',
    brandNameLower: 'ovrana',
    pageDescription: 'em oferta na Ovrana! Compre agora pelo menor preço!',
    paymentMethodsCode: { brandCard: 'CARTAO_OVRA_MASTERCARD' },
    recommendedProductTag: 'sl-ovranaindica',
  })
  expect(builtIn.endpoints.description).toMatch(/^https:\/\/.*pilostra.*\/product-description\/pilo$/)
  // The only mark that may remain is `{{seller}}`, in the store logo's address. A `{{key}}` left
  // in an endpoint would fail here.
  expect(JSON.stringify(builtIn)).not.toMatch(/\{\{(?!seller)/)
})

test('the shell overrides single switches and leaves the others', () => {
  // `prime` and `report` aren't given, so they show the built-in values.
  const { feature } = withShellSettings(builtIn, { feature: { QEA: 'true', reviews: '0', cashback: false } })
  expect(
    ['QEA', 'reviews', 'cashback', 'prime', 'report'].filter((name) => isEnabled(feature[name])),
  ).toEqual(['QEA', 'prime'])
})

test('the shell overrides a single address, and a single setting of an experiment', () => {
  const { endpoints, experiments } = withShellSettings(builtIn, {
    endpoints: { freight: 'https://frete.example/delivery' },
    experiments: { CAT_026_MOREOF: { enabled: false } },
  })
  expect(endpoints).toEqual({ ...builtIn.endpoints, freight: 'https://frete.example/delivery' })
  expect(experiments).toEqual({
    ...builtIn.experiments,
    CAT_026_MOREOF: { choices: ['NEW', 'OLD', 'CONTROL'], weights: [0.45, 0.45, 0.1], enabled: false },
  })
})

test('version and categories come from the shell only', () => {
  const given = withShellSettings(builtIn, { appVersion: '3.76.2', qeaDepartaments: ['229187'] })
  expect(given).toMatchObject({ appVersion: '3.76.2', appBuildNumber: 'dev', qeaDepartaments: ['229187'] })
  // The version and categories in `given` are dropped, not kept, when a call brings no settings.
  expect(withShellSettings(given)).toEqual(builtIn)
  // Null counts as not given, and so does an empty version.
  const unknown = { feature: null, endpoints: null, experiments: null, qeaDepartaments: null, appVersion: '' }
  expect(withShellSettings(builtIn, unknown)).toEqual(builtIn)
})
