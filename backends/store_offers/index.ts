/*
 * Translates HTTP requests into calls on the offers module and its results into statuses. Listing
 * only reads, while activation first identifies the customer and then records the code in the
 * request's world.
 */
import { findPerson } from '../people'
import { backEnd } from '../world'
import { activateOffer, listedOffers } from './storeOffers'

/** The physical stores' own API: their offers, page by page, and their activation. */
export const storeOffers = backEnd()
  .get('/offer', (context) => {
    const { size = '200', page = '0' } = context.req.query()
    const all = listedOffers(context.var)
    // Pages count from 0, so page 1 with size 200 starts at index 200.
    const start = Number(page) * Number(size)
    return context.json({
      content: all.slice(start, start + Number(size)),
      totalPages: Math.ceil(all.length / Number(size)),
    })
  })
  .post('/activation', async (context) => {
    const { customerId, offerId = '', token } = await context.req.json<Record<string, string | undefined>>()
    const person = findPerson(customerId, token)
    if (!person) return context.json({ message: 'Não autorizado' }, 401)
    const isNew = activateOffer(context.var.world, person.customerId, offerId)
    // Undefined must be told apart from false before the truth test: false means already
    // activated, and gets 409.
    if (isNew === undefined) return context.json({ message: 'Oferta não encontrada' }, 404)
    return isNew
      ? context.json({ offerId, status: 'ACTIVATED' }, 201)
      : context.json({ mensagem: 'Esta oferta já foi ativada' }, 409)
  })
