import { productConfigurationOf } from '../config/productConfiguration'
import { locationOf } from './location'

const configuration = productConfigurationOf('pilo')

test('a screen’s place has its parameters in order, and whatever came as an id in one piece', () => {
  const query = { opn: 'buscape', loja: configuration.brandId, condition: 'USED' }
  expect(locationOf({ routeName: 'produto', params: { id: '1/../2', query } }, configuration)).toEqual({
    pathname: '/produto/1%2F..%2F2',
    search: `?condition=USED&loja=${configuration.brandId}&opn=buscape`,
    query: { condition: 'USED', sellerId: configuration.sellerId, opn: 'BUSCAPE' },
  })
})
