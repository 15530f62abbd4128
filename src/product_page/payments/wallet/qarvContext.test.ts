import { productConfigurationOf } from '../../config/productConfiguration'
import { getQarvContext } from './qarvContext'

test('describes the visit', () => {
  const cookies = { 'QARV-SID': 's1', qarvOpn: 'X' }
  expect(getQarvContext({ buyboxToken: 't' }, { cookies }, productConfigurationOf('pilo'))).toMatchObject({
    brand: 'pilo',
    deviceType: 'APP',
    SID: 's1',
    opn: 'X',
    salesSolution: 'APP',
    buyboxToken: 't',
  })
})
