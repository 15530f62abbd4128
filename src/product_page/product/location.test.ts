import { productConfigurationOf } from '../config/productConfiguration'
import { locationOf } from './location'

const configuration = productConfigurationOf('pilo')

test('a screen’s location has sorted parameters, and its id is one encoded path segment', () => {
  const query = { opn: 'buscape', loja: configuration.brandId, condition: 'USED' }
  expect(locationOf({ routeName: 'produto', params: { id: '1/../2', query } }, configuration)).toEqual({
    pathname: '/produto/1%2F..%2F2',
    search: `?condition=USED&loja=${configuration.brandId}&opn=buscape`,
    query: { condition: 'USED', sellerId: configuration.sellerId, opn: 'BUSCAPE' },
  })
})
