import { formatSkus, type OfferRecord } from '../../offers'
import { firstSelection } from './firstSelection'

const sku = (id: string, Cor: string, Voltagem: string) => ({
  id,
  diffs: [
    { type: 'Cor', value: Cor },
    { type: 'Voltagem', value: Voltagem },
  ],
})
const skus = formatSkus([sku('1', 'Azul', '110v'), sku('2', 'Azul', '220v'), sku('3', 'Preto', '220v')])
const offer = (skuId: string, seller: string, condition = 'NEW'): OfferRecord => ({
  id: `${skuId}-${seller}`,
  condition,
  _links: { sku: { id: skuId } },
  _embedded: { seller: { id: seller } },
})
const opened = {
  skus,
  variations: { Cor: ['Azul', 'Preto'], Voltagem: ['110v', '220v'] },
  selectedVars: {},
  offers: [offer('1', 'a'), offer('2', 'a'), offer('3', 'b')],
  pickUpStoreOffers: [],
  query: {},
  takesFirst: false,
  hasConditions: false,
}

test.each([
  ['leaves a real choice to the customer', {}, {}],
  ['takes the voltage of the customer’s home', { voltage: '220V' }, { voltagem: '220v' }],
  ['takes what the link’s seller sells', { query: { sellerId: 'b' } }, { cor: 'Preto', voltagem: '220v' }],
  ['leaves the link’s colour', { query: { sellerId: 'b', cor: 'Azul' } }, {}],
  ['leaves the link’s voltage', { query: { voltagem: '110v' }, voltage: '220V' }, {}],
  ['takes the only offer', { offers: [offer('2', 'a')] }, { cor: 'Azul', voltagem: '220v' }],
  [
    'stores the choice of variations without an alternative',
    { offers: [offer('1', 'a'), offer('2', 'a')], selectedVars: { Cor: 'Azul' } },
    { cor: 'Azul' },
  ],
  [
    'takes the seller’s first offer where allowed, and keeps the link’s variations',
    { takesFirst: true, query: { sellerId: 'a', voltagem: '220v' } },
    { cor: 'Azul' },
  ],
  [
    'takes an offer of the stores, with its condition',
    {
      takesFirst: true,
      hasConditions: true,
      offers: [],
      pickUpStoreOffers: [offer('3', 'lojas', 'USED')],
    },
    { cor: 'Preto', voltagem: '220v', condition: 'USED' },
  ],
])('%s', (_case, more, selection) => {
  expect(firstSelection({ ...opened, ...more })).toEqual(selection)
})
