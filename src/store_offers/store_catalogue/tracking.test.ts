import { openCatalogue, paulista } from '../../../testing/storeCatalogue'
import { BrandManager } from '../../core/brand'
import { TrackingService } from './tracking'

test('pages are told with what they show, also by an app that doesn’t know its brand', () => {
  const { told } = openCatalogue()
  TrackingService.logKelmStoreSelectStoreByCategoryScreenView([{ id: '501' }], paulista, 'Casa')
  const page = 'KelmStoreSelectStoreByCategoryScreen'
  const area = { v35: 'KelmStore', Channel: 'KelmStore' }
  expect(told(`OVRA:${page}`)).toEqual([
    { ...area, pageName: `OVRA:${page}`, numberOfStores: 1, cep: '01310100', category: 'Casa' },
  ])

  jest.replaceProperty(BrandManager, 'brand', '' as never)
  TrackingService.logKelmStoreProductInfoScreen({})
  const info = 'KelmStoreProductInfoScreen'
  expect(told(`APP?:${info}`)).toEqual([{ ...area, pageName: `OVRA:${info}`, productId: 'UNKNOWN' }])
})
