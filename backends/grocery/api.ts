/*
 * Answers the partner's API. Customers trade their login for a token, and the routes under
 * `/addresses` then recognise them by it, while the market types and delivery dates need no token.
 * The addresses live in the world through `addressesOf`, and the handlers change that stored
 * object directly, so later requests see the changes. The address routes form an app of their own,
 * mounted at the end once it has its guard and handlers.
 */
import { addressAt } from '../country/addressAt'
import { findPerson } from '../people'
import { backEnd, type BackEndContext } from '../world'
import { addressesOf, partnerToken, whoAsks, type KeptAddress } from './customer'
import { groceryMarkets, marketTypes } from './markets'

/** The partner's API: customers, their addresses, and the types of markets. */
export const groceryApi = backEnd()
  .post('/auth/ovrana', async (context) => {
    const { customer_id, access_token } = await context.req.json<Record<string, string>>()
    // The customer's id and access token are looked up together; the answer is 401 if nobody is
    // found.
    return findPerson(customer_id, access_token)
      ? context.json({ api_token: partnerToken(customer_id ?? '') })
      : context.json({ message: 'Login inválido.' }, 401)
  })
  .get('/stores/types', (context) => context.json(marketTypes))
  .get('/stores/:slug/checkout/delivery/dates', (context) => {
    const market = groceryMarkets.find(({ slug }) => slug === context.req.param('slug'))
    if (!market) return context.json({ message: 'Mercado não encontrado' }, 404)
    // Offers three days starting from tomorrow, with three slots of two hours each. Only the first
    // day's 8 o'clock slot is unavailable, and the slot at 18 costs more than the others.
    const days = [1, 2, 3].map((day) => ({
      day: context.var.world
        .time(24 * day)
        .toISOString()
        .slice(0, 10),
      hours: [8, 14, 18].map((from) => ({
        from,
        to: from + 2,
        available: from > 8 || day > 1,
        deliveryFee: from === 18 ? 9.9 : 6.9,
      })),
    }))
    return context.json({ days })
  })

const own = backEnd()
// Registered before the handlers so that it runs first and visitors get no further. The handlers
// can therefore count on a customer, and the empty id in `kept` is never used behind this guard.
own.use(async (context, next) =>
  whoAsks(context)
    ? next()
    : context.json({ errors: { message: 'Entre na sua conta para continuar.' } }, 401),
)
const kept = (context: BackEndContext) => addressesOf(context.var.world, whoAsks(context)?.customerId ?? '')
/**
 * The id in the path is text and the stored one a number, so they are compared as text.
 */
const named = (context: BackEndContext) =>
  kept(context).list.find(({ id }) => String(id) === context.req.param('id'))
const unknown = { errors: [{ message: 'Endereço não encontrado.' }] }

own
  .get('/', (context) => context.json(kept(context).list))
  .get('/current', (context) => {
    const { list, current } = kept(context)
    // Null is sent when there is no current address, since undefined has no form in JSON.
    return context.json(list.find(({ id }) => id === current) ?? null)
  })
  /** A new address becomes the current one. */
  .post('/', async (context) => {
    const address = await context.req.json<KeptAddress>()
    // Checked before anything is stored, so a postal code without a place leaves the list as it
    // was.
    if (!addressAt(address.postal_code)) return context.json({ errors: [{ message: 'CEP inválido.' }] }, 422)
    const addresses = kept(context)
    const stored = { ...address, id: 9100 + addresses.list.length }
    addresses.list.push(stored)
    addresses.current = stored.id
    return context.json(stored, 201)
  })
  .put('/postal-code', async (context) => {
    const { postal_code } = await context.req.json<{ postal_code: string }>()
    // This route only looks a place up and stores nothing. It stands before `/:id`, whose pattern
    // would match its path too.
    const place = addressAt(postal_code)
    if (!place) return context.json({ errors: [{ message: 'CEP inválido.' }] }, 422)
    const { address, neighborhood, city, state } = place
    return context.json({
      ...{ id: 9999, postal_code, street_name: address, zone: neighborhood },
      ...{ city_name: city, state_id: state },
    })
  })
  .put('/:id', async (context) => {
    // This is the stored object itself, so assigning to it below saves the change. Fields that the
    // body leaves out keep their values.
    const address = named(context)
    if (!address) return context.json(unknown, 404)
    return context.json(Object.assign(address, await context.req.json<KeptAddress>()))
  })
  .post('/:id', (context) => {
    const address = named(context)
    if (!address) return context.json(unknown, 404)
    kept(context).current = address.id
    return context.json(address)
  })
  .delete('/:id', (context) => {
    const address = named(context)
    const addresses = kept(context)
    // With an unknown id `address` is undefined, nothing is filtered out, and the answer is still
    // 204.
    addresses.list = addresses.list.filter((one) => one !== address)
    // When the current address goes, the first remaining one takes over: removing 9000 from 9000
    // and 9001 makes 9001 current. An emptied list leaves none.
    if (addresses.current === address?.id) addresses.current = addresses.list[0]?.id
    return context.body(null, 204)
  })
groceryApi.route('/addresses', own)
