/*
 * Requests delivery quotes and stores them with their messages. Product and store quotes go
 * through `quote`, which first decides whether a request is wanted and whether the stored entry
 * already answers it; cart quotes skip that check. All of them meet in `fetchQuote`, which builds
 * the address from the page state, fetches the answer and has it read into a quote. Failures end
 * up as a message in the entry rather than as a rejected promise.
 */
import { removeCepMask } from '../../offers'
import { FetchError } from '../requests/exchange'
import { fetchJSON } from '../requests/requests'
import { isPrime } from '../product/customer'
import { getOPN } from '../product/promotions'
import { SELECTED_FROM_ADDRESSES } from '../store/session/cookies'
import { isEnabled } from '../config/isEnabled'
import { ask, whateverComes } from '../store/calls/ask'
import type { FreightEntry } from '../store/entities/freightRecord'
import { freightCall, storeFreightCall } from '../store/entities/freights'
import type { PageThunk, ProductState } from '../store/productState'
import { cartFreightCall } from '../store/session/cart'
import { credentialsOf } from '../store/session/credentials'
import { mountFreightId, type CartLine, type FreightProductLine, storeFreightKey } from './freightLines'
import { getMessage } from './freightMessages'
import { getFreightUrl, parseCartLine, parseProduct } from './freightRequest'
import { readFreight, readQuote } from './readQuote'

type Lines = readonly FreightProductLine[]
type Fetch = (cep: string, lines: Lines, typed?: boolean, offerId?: string) => PageThunk<Promise<void>>

/**
 * Quotes the delivery of products that are bought together, unless that quote is cached. Postal codes that the customer
 * didn't type are quoted only while automatic quotes are on.
 */
export const fetchFreight: Fetch =
  (cep, lines, typed = false, offer) =>
  async (dispatch, getState) => {
    // The value "OLD" stops automatic quotes. With another value, or none, the `freightAuto`
    // switch checked in `quote` still decides.
    const isAutomatic = getState().session.experiments.CAT_028_FAUTO !== 'OLD'
    await dispatch(quote(freightCall, mountFreightId(lines), { cep, lines, typed, offer, isAutomatic }))
  }

/** Quotes the delivery to a store's postal code. */
export const fetchStoreFreight: Fetch =
  (cep, lines, typed = false, offer) =>
  (dispatch) =>
    dispatch(
      quote(storeFreightCall, storeFreightKey(cep, lines), { cep, lines, typed, offer, isAutomatic: true }),
    )

/** Quotes the delivery of the cart. */
export const fetchCartFreight =
  (cep: string, lines: readonly CartLine[], typed = false): PageThunk<Promise<void>> =>
  (dispatch, getState) => {
    const state = getState()
    const products = parseCartLine(lines, state.configuration)
    // Reading the quote takes nothing but the prices from these lines, for the total. The products
    // of the request come from `parseCartLine`, because cart lines name their fields differently.
    const priced = lines.map(({ unitSalesPrice }) => ({ salesPrice: unitSalesPrice }))
    const send = () => fetchQuote(state, { cep, typed, lines: priced }, products)
    return whateverComes(dispatch(ask(cartFreightCall, '', send)))
  }

/** The postal code that a quote was last requested for. */
export const quotedCep = (freight?: FreightEntry) => freight?.askedFor?.split(' ')[0]

type Question = { cep: string; lines: Lines; typed: boolean; offer?: string; isAutomatic: boolean }

/**
 * `key` says where the quote is stored, and `question` what it was requested for. The key has
 * neither prices nor, for product quotes, the postal code, so a new question replaces the entry
 * under the same key.
 */
const quote =
  (call: typeof freightCall, key: string, question: Question): PageThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const { cep, typed, offer, isAutomatic } = question
    const { configuration, entities, session } = getState()
    const isWanted = typed || (isAutomatic && isEnabled(configuration.feature.freightAuto))
    const { isLoading, askedFor, options } = entities.freights[key] ?? {}
    // The cached quote holds for one subscription status and one set of prices: a login may change both.
    const prices = question.lines.map(({ salesPrice }) => salesPrice)
    // For example "01310100 false 100". The postal code has to stay first and free of spaces,
    // because `quotedCep` reads it back up to the first space.
    const wanted = `${removeCepMask(cep)} ${isPrime(session)} ${prices.join()}`
    // A typed postal code doesn't settle for a pending automatic quote: analytics tell the two apart.
    const isKnown = askedFor === wanted && (options ?? (isLoading && !typed))
    if (!isWanted || isKnown) return

    // An answer with a warning still counts as a quote: its options are kept and the warning's
    // text goes beside them.
    async function send() {
      const freight = await fetchQuote(getState(), question)
      return { offer, freight, message: freight.warning ? getMessage(freight.warning).message : '' }
    }
    function describe(failure: unknown) {
      // Failures that aren't a `FetchError`, such as the error thrown for an answer without
      // options and warnings, have no body and get the default message.
      const body = (failure instanceof FetchError ? failure.body : undefined) as Refusal | undefined
      const { message: response, errorCode } = body ?? {}
      // The requested postal code and offer come after the body's fields, so they win over fields
      // of the same name.
      return {
        offer,
        freight: { ...body, cep, offer, response },
        message: getMessage(errorCode).message,
        response,
      }
    }
    // `wanted` is kept with the entry as `askedFor`, which the next call compares.
    await whateverComes(dispatch(ask(call, key, send, { describe, question: wanted })))
  }
type Refusal = { readonly message?: string; readonly errorCode?: string }

/**
 * `products` defaults to the lines in the service's format; the cart passes its own.
 */
async function fetchQuote(
  state: ProductState,
  { cep, lines, typed }: Pick<Question, 'cep' | 'lines' | 'typed'>,
  products = parseProduct(lines, state.configuration),
) {
  const { configuration, location, page, session } = state
  const { cookies } = session
  const prime = isPrime(session)
  const opn = getOPN(location, cookies)
  const { customerId } = credentialsOf(state)
  const url = getFreightUrl({ configuration, cep, products, opn, isPrime: prime, customerId, session })
  const { body, headers } = await fetchJSON<unknown>(url)
  // A postal code in the answer replaces the requested one.
  const quoted = { cep, ...readFreight(body) }
  return {
    ...readQuote({ quoted, headers, lines, configuration, isPrime: prime }),
    typed,
    origin: page?.type,
    isSelectedFromAddresses: cookies[SELECTED_FROM_ADDRESSES] === 'true',
  }
}
