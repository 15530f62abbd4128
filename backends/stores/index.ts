import { storeChain } from '../catalogue/sellers'
import { backEnd } from '../world'
import { chainStores } from './places'
import { storesWith } from './storesWith'

/** The distance of each store from the city centre. */
const kilometres = [0.6, 1.1, 3.4, 7.2, 9.8]

/** The chain's stores, all in São Paulo, nearest first. */
const physicalStores = chainStores.map(({ id, name, street, number, latitude, longitude }, index) => {
  const address = `${street}, ${number} - São Paulo, SP`
  return {
    id,
    sellerId: storeChain.id,
    sellerStoreId: id,
    name,
    address,
    displayAddress: address,
    distance: { value: kilometres[index], unit: 'km' },
    nextClosing: '21h',
    latitude,
    longitude,
  }
})

/** The stores near a position, none if it is far from the city. Without a position, all of them. */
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
  .get('/store-capacity', (context) => {
    const stores = storesWith(context.req.query(), context.var.world)
    return context.json({ stores }, stores.length ? 200 : 404)
  })
