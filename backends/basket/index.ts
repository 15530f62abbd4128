import { addressAt } from '../country/addressAt'
import { findPerson } from '../people'
import { stateOf } from '../country/states'
import { chainStores, nearest } from '../stores/places'
import { isSubscriber, primeFee, primeStatus } from '../subscription'
import { savedForLater } from '../wishlist'
import { backEnd, type BackEndContext } from '../world'
import { cartOf, ownerOf } from './cart'
import { cartRecord } from './cartRecord'
import { deliveryOf, namedWay } from './deliveryOf'
import { storeRecord } from './storeRecord'
import { summaryRecord } from './summaryRecord'

const good = <Result>(result: Result) => ({ details: { success: true }, result })
const digitsOf = (cep = '') => cep.replace(/\D/g, '')

function deliveryAsked(context: BackEndContext) {
  const { cartId = '', zipCode = '', customerId, options } = context.req.query()
  const { world } = context.var
  const place = { cep: zipCode, world, isSubscriber: isSubscriber(world, customerId), only: options }
  const delivery = deliveryOf(cartOf(world, cartId), place)
  return { ...delivery, options: delivery.options.map(namedWay) }
}

/** The basket's composed queries: one request for what several back ends know. */
const queries = backEnd()
  .get('/summary-from-cart/:revision', (context) => {
    const { cartId = '', customerToken, cep } = context.req.query()
    const { world } = context.var
    const owner = ownerOf(cartId)?.customerId
    if (owner && !findPerson(owner, customerToken)) return context.json({ error: 'Não autorizado' }, 401)
    const state = stateOf(digitsOf(cep))
    return context.json({
      cart: good(cartRecord(cartOf(world, cartId), context.var)),
      region: state && good({ qarvRegion: state.code }),
      primepricing: good({ status: primeStatus(world, owner), price: primeFee / 100 }),
    })
  })
  .get('/get-freight-with-promotion/:revision', (context) => {
    const result = deliveryAsked(context)
    const promotedFreight = { details: [{ success: true }], result: [] }
    return context.json({ freight: good(result), promotedFreight }, 'errorCode' in result ? 422 : 200)
  })
  .get('/get-freight-from-cart-and-zipCode/:revision', (context) => {
    const result = deliveryAsked(context)
    return context.json({ freight: good(result) }, 'errorCode' in result ? 422 : 200)
  })
  .get('/stores-by-zipcode/:revision', (context) => {
    const { cartId = '', zipCode } = context.req.query()
    const { world } = context.var
    const place = addressAt(zipCode ?? '')
    const near = place ? nearest(chainStores, place).map((one) => one.place) : []
    return context.json({
      freight: good(near.map((store) => deliveryOf(cartOf(world, cartId), { cep: store.zipCode, world }))),
      stores: good({ stores: near.map((store) => ({ ...storeRecord(store), canPickUpInStore: true })) }),
    })
  })

/** The classic basket's back end: cart, delivery, stores and totals. Lines are changed through `carts`. */
export const basket = backEnd()
  .route('/quelvo/run-query/basket-native', queries)
  .route('/saved', savedForLater)
  .get('/summary/cart-summary', (context) => {
    const { cartId = '', cep, freightOptionId } = context.req.query()
    const previews = (context.req.queries('preview') ?? []).map((text) => JSON.parse(text) as object)
    const { world } = context.var
    return context.json(summaryRecord(cartOf(world, cartId), { cep, freightOptionId }, previews, world))
  })
  .get('/store', (context) => {
    const { sellerId, sellerStoreId } = context.req.query()
    const found = chainStores.find(({ id }) => id === sellerStoreId)
    return context.json({ stores: found ? [{ ...storeRecord(found), sellerId }] : [] })
  })
