/*
 * Serves the basket session through three POST routes. The create route fills the session from the
 * request, restore answers with the screen named in the meta, and action runs a payment step or a
 * basket action. Each route checks the customer id against the token before visitOf looks up the
 * session by cart id. The resulting Visit carries world, origin, brand and session to the
 * functions that build the answer.
 */
import { chosenCart } from '../basket/cart'
import { addressesOf } from '../customers'
import { findPerson } from '../people'
import { backEnd, type BackEndContext } from '../world'
import { actions } from './actions'
import { conflictComponents } from './conflict'
import { paymentAnswer, paymentSteps } from './payment'
import { answer, basketScreen, type ScreenName } from './screens'
import { basketsOf } from './selection'
import { findSession, type Meta, type Visit } from './session'

type Opening = {
  customerId?: string
  cartId?: string | null
  zipCode?: string
  addressId?: string
  temporaryWishlistId?: string
  preferredFreightOptionId?: string
  hasWalletAppInstalled?: boolean
}
type Action = { type: string; meta: Meta | null; payload?: Record<string, string | number | undefined> }

const path = '/:brand/api/v1/bff-checkout/session'
const refused = { message: 'Não autorizado' }

/** Visitors have neither an id nor a token. */
const isAllowed = (context: BackEndContext, customerId = '') => {
  const token = context.req.header('access-token') ?? ''
  // A token without a customer id is refused too, so a caller is either a known person or a
  // visitor with no token.
  return customerId ? Boolean(findPerson(customerId, token)) : !token
}
const visitOf = (context: BackEndContext, cartId: string): Visit => ({
  world: context.var.world,
  origin: context.var.origin,
  brand: context.req.param('brand') ?? '',
  session: findSession(context.var.world, cartId),
})

/** The place that the shell has sent; without one, the customer's main address. */
function placeOf(context: BackEndContext, { customerId = '', zipCode = '', addressId = '' }: Opening) {
  const person = findPerson(customerId, context.req.header('access-token'))
  const home = person && addressesOf(context.var.world, person).find(({ main }) => main)
  // Postal code and address id are taken as a pair from one source, so the home address id can't
  // end up beside another place's postal code.
  const place = zipCode || !home ? { zipCode, addressId } : { zipCode: home.cep, addressId: home.id }
  return { ...place, zipCode: place.zipCode.replace(/\D/g, '') }
}

/** The session of the basket. It describes each screen, and answers every action with the next one. */
export const basketSession = backEnd()
  .post(`${path}/create`, async (context) => {
    const opening = await context.req.json<Opening>()
    const { customerId = '', preferredFreightOptionId } = opening
    if (!isAllowed(context, customerId)) return context.json(refused, 401)
    const visit = visitOf(context, opening.cartId ?? '')
    // Changes the session object itself, because the later routes read these fields from it and
    // don't send them again.
    Object.assign(visit.session, {
      customerId,
      token: context.req.header('access-token') ?? '',
      temporaryWishlistId: opening.temporaryWishlistId ?? '',
      ...placeOf(context, opening),
      hasWallet: opening.hasWalletAppInstalled ?? false,
    })
    const chosen = chosenCart(visit.world, visit.session.cartId)
    // The chosen basket may differ from the opened one. Its own session is then shown, and the
    // preferred delivery option is stored there.
    const shown = basketsOf(visit).find(({ session }) => session.cartId === chosen.id) ?? visit
    if (preferredFreightOptionId) shown.session.freightOptionId = preferredFreightOptionId
    context.header('x-experiment', JSON.stringify([{ p: 'cesta', i: 'ordem-dos-itens', v: 'b' }]))
    return context.json(answer(shown, basketScreen(shown), conflictComponents(shown)))
  })
  .post(`${path}/restore`, async (context) => {
    const meta = await context.req.json<Meta>()
    if (!isAllowed(context, meta.customerId)) return context.json(refused, 401)
    const visit = visitOf(context, meta.cartId)
    // Whether the basket is empty is decided afresh, as the cart may have changed since the meta
    // was issued. A selection with no baskets left falls back to the basket too.
    const isOfBasket = ['BASKET', 'EMPTY_BASKET'].includes(meta.screen)
    const isOver = meta.screen === 'BASKET_SELECTION' && !basketsOf(visit).length
    return context.json(
      answer(visit, isOfBasket || isOver ? basketScreen(visit) : (meta.screen as ScreenName)),
    )
  })
  .post(`${path}/action`, async (context) => {
    const { type, meta, payload = {} } = await context.req.json<Action>()
    // Has to precede the permission check, which reads the customer id from meta.
    if (!meta) return context.json({ message: 'Sessão desconhecida' }, 422)
    if (!isAllowed(context, meta.customerId)) return context.json(refused, 401)
    const visit = visitOf(context, meta.cartId)
    // Payment steps are looked up first, so a type present in both maps would run as a payment
    // step. Their answers name a current step and the next ones instead of a screen.
    const pay = paymentSteps.get(type)
    if (pay) return context.json(paymentAnswer(visit, pay(visit, payload)))
    const act = actions.get(type)
    if (!act) return context.json({ message: 'Ação desconhecida' }, 422)
    return context.json(act(visit, payload, meta.screen as ScreenName))
  })
