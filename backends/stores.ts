import { storeChain } from './catalogue/sellers'
import { backEnd } from './world'

const rows: [name: string, address: string, kilometres: number, latitude: number, longitude: number][] = [
  ['Loja Paulista', 'Av. Paulista, 2064', 0.6, -23.5587, -46.6602],
  ['Loja Augusta', 'Rua Augusta, 1508', 1.1, -23.5566, -46.6567],
  ['Loja Pinheiros', 'Rua dos Pinheiros, 870', 3.4, -23.5661, -46.6844],
  ['Loja Santana', 'Rua Voluntários da Pátria, 1980', 7.2, -23.5021, -46.6251],
  ['Loja Tatuapé', 'Rua Tuiuti, 2100', 9.8, -23.5402, -46.5757],
]

/** The chain's stores, all in São Paulo, the nearest first. */
export const physicalStores = rows.map(([name, street, value, latitude, longitude], index) => {
  const id = String(501 + index)
  const address = `${street} - São Paulo, SP`
  return {
    id,
    sellerId: storeChain.id,
    sellerStoreId: id,
    name,
    address,
    displayAddress: address,
    distance: { value, unit: 'km' },
    nextClosing: '21h',
    latitude,
    longitude,
  }
})

/** The stores that serve a place: none when it is far from the city. Without a place, all of them. */
export const storesNear = (latitude?: string, longitude?: string) =>
  latitude && longitude
    ? physicalStores.filter(
        (store) =>
          Math.abs(store.latitude - Number(latitude)) < 1 &&
          Math.abs(store.longitude - Number(longitude)) < 1,
      )
    : physicalStores

/** Stores where an order can be picked up. */
export const stores = backEnd()
  .get('/store/category-navigation', (context) => {
    const { page = '1', limit = '30', latitude, longitude } = context.req.query()
    const near = storesNear(latitude, longitude)
    const start = (Number(page) - 1) * Number(limit)
    return context.json({ stores: near.slice(start, start + Number(limit)), total: near.length })
  })
  .get('/store', (context) => {
    const wanted = context.req.query('sellerStoreId')
    return context.json({
      stores: physicalStores.filter(({ sellerStoreId }) => !wanted || sellerStoreId === wanted),
    })
  })
