import { openProductStore } from '../../../testing/productPage'
import { startPhone } from '../../../testing/phone'
import { formatSkus, type OfferRecord } from '../../offers'
import { formatPage } from '../product/formatPage'
import { formatProduct } from '../product/formatProduct'
import { loadConfiguration } from '../store/configuration'
import { offersCall, pageCall } from '../store/entities/catalogue'
import { experimentSetters } from './experimentSetters'

const versions = (weights: number[]) => ({ enabled: true, choices: ['NEW', 'OLD', 'CONTROL'], weights })
const offerWith = (rate: number, value: number): OfferRecord => ({
  id: 'a',
  condition: 'NEW',
  _links: { sku: { id: 's' } },
  paymentOptions: {
    CARTAO_VISA: {
      price: 100,
      installments: [{ quantity: 1, value: 100, total: 100 }],
      cashback: { rate, value },
    },
  },
})

type Visit = { query?: Record<string, string>; offers?: OfferRecord[]; pickUpStore?: OfferRecord[] }
function visit({ query, offers, pickUpStore }: Visit = {}) {
  startPhone()
  const page = openProductStore({ id: '1', query }, { feature: { newBuybox: 'true' } })
  const keys = ['CAT_015_AWCPAY', 'CAT_022_NPNLH', 'CAT_027_CASH']
  page.dispatch(
    loadConfiguration({ experiments: Object.fromEntries(keys.map((key) => [key, versions([1, 0, 0])])) }),
  )
  const { configuration } = page.getState()
  const product = formatProduct({ id: '1', name: 'Mesa', skus: [{ id: 's' }] }, configuration)
  const skus = formatSkus([{ id: 's' }])
  page.dispatch(
    pageCall.success(
      { page: formatPage({ type: 'product', product, skus, configuration }), product, skus },
      '1',
    ),
  )
  page.dispatch(offersCall.success({ id: '1', offers, pickUpStore }, '1'))
  return page
}

const offer = offerWith(5, 10)
test.each<[string, keyof typeof experimentSetters, Visit, object]>([
  ['draws a version', 'setIvuWithCardExperiment', {}, { CAT_015_AWCPAY: 'NEW' }],
  [
    'uses the version that the address names',
    'setIvuWithCardExperiment',
    { query: { EXPERIMENT_CAT_015_AWCPAY: 'OLD' } },
    { CAT_015_AWCPAY: 'OLD' },
  ],
  ['skips a disabled experiment', 'setNewBuyBox', {}, {}],
  ['skips an unknown experiment', 'setAAExperiment', {}, {}],
  [
    'excludes visitors who aren’t eligible, whatever the address names',
    'setNewPNLHExperiment',
    { pickUpStore: [offer], query: { EXPERIMENT_CAT_022_NPNLH: 'NEW' } },
    { CAT_022_NPNLH: 'OUT' },
  ],
  [
    'includes eligible visitors',
    'setNewPNLHExperiment',
    { offers: [offer], pickUpStore: [offer] },
    { CAT_022_NPNLH: 'NEW' },
  ],
  ['moderate cashback', 'setCashbackExperiment', { offers: [offer] }, { CAT_027_CASH: 'NEW' }],
  ['high cashback', 'setCashbackExperiment', { offers: [offerWith(15, 10)] }, { CAT_027_CASH: 'OUT' }],
  ['no offer', 'setCashbackExperiment', {}, { CAT_027_CASH: 'OUT' }],
])('%s', (_case, setter, given, expected) => {
  const page = visit(given)
  page.dispatch(experimentSetters[setter]('1'))
  expect(page.getState().session.experiments).toEqual(expected)
})
