import { backEnd } from './world'

const rows: [name: string, street: string, distance: number, latitude: number, longitude: number][] = [
  ['Loja Paulista', 'Av. Paulista, 2064', 0.6, -23.5587, -46.6602],
  ['Loja Augusta', 'Rua Augusta, 1508', 1.1, -23.5566, -46.6567],
  ['Loja Pinheiros', 'Rua dos Pinheiros, 870', 3.4, -23.5661, -46.6844],
  ['Loja Tatuapé', 'Rua Tuiuti, 2100', 9.8, -23.5402, -46.5757],
  ['Loja Santana', 'Rua Voluntários da Pátria, 1980', 7.2, -23.5021, -46.6251],
]

export const physicalStores = rows.map(([name, address, distance, latitude, longitude], index) => ({
  id: String(501 + index),
  sellerId: '00776574000660',
  sellerStoreId: String(501 + index),
  name,
  address,
  city: 'São Paulo',
  state: 'SP',
  distance,
  latitude,
  longitude,
  openingHours: 'seg. a sáb. das 9h às 21h, dom. das 10h às 18h',
}))

/** Stores where an order can be picked up. */
export const stores = backEnd()
  .get('/store/category-navigation', (context) => {
    const { page = '1', limit = '30' } = context.req.query()
    const start = (Number(page) - 1) * Number(limit)
    return context.json({
      stores: physicalStores.slice(start, start + Number(limit)),
      total: physicalStores.length,
    })
  })
  .get('/store', (context) => {
    const wanted = context.req.query('sellerStoreId')
    return context.json({
      stores: physicalStores.filter(({ sellerStoreId }) => !wanted || sellerStoreId === wanted),
    })
  })
