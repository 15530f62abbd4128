/*
 * Quotes deliveries over HTTP. The query's postal code and product lines are cleaned up and handed
 * to `quote`, whose result is either a refusal, answered with 422 and a message, or the options,
 * sent with an id.
 */
import { quote } from './delivery/quote'
import type { Line, Refusal } from './delivery/trip'
import { backEnd } from './world'

/**
 * Typed by `Refusal`, so a new kind of refusal won't compile until it has a message.
 */
const refusals: Record<Refusal, string> = {
  INVALID_CEP: 'CEP não encontrado',
  OUT_OF_STOCK: 'Produto sem estoque',
  CANT_DELIVER: 'O vendedor não entrega neste CEP',
}

/**
 * Returns a list of one or none, so that `flatMap` drops a line that isn't JSON and keeps the
 * others.
 */
function readLine(text: string): Line[] {
  try {
    return [JSON.parse(text) as Line]
  } catch {
    return []
  }
}

/** The price and time of a delivery, and which options reach a place. */
export const freight = backEnd()
  .get('/delivery', (context) => {
    const { cep: typed = '', c_prime } = context.req.query()
    // Customers type '01310-100' or '01310100'; both become the second form.
    const cep = typed.replace(/\D/g, '')
    const lines = (context.req.queries('product') ?? []).flatMap(readLine)
    const { world } = context.var
    const found = quote({ lines, cep, isSubscriber: c_prime === 'true', world })
    if ('refusal' in found)
      return context.json(
        { httpStatusCode: 422, errorCode: found.refusal, message: refusals[found.refusal] },
        422,
      )
    // Made from the postal code and the products, so the same request gets the same id.
    const id = `frete-${cep}-${lines.map(({ sku }) => sku).join('-')}`
    return context.json({ id, cep, ...found })
  })
  /** An empty answer means yes. The far north isn't served. */
  .get('/freight-option/:option', (context) =>
    /^69/.test(context.req.query('cep') ?? '')
      ? context.json({ httpStatusCode: 422, message: 'Não atendido' })
      : context.body(null, 204),
  )
