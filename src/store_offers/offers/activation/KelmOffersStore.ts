/*
 * Holds one customer's offers and activated codes in a zustand state, and joins the API, the
 * device storage and the session around it. Loading, remote activation and the CPF methods begin
 * with `identify`, which clears what belonged to another customer. A remote activation then takes
 * a token, sends the request, renews a refused token once, and saves the code on the device
 * without waiting for it. Loading passes failures on, while a failed activation request or CPF
 * update becomes a result with `success: false`.
 */
import { createStore } from 'zustand/vanilla'
import { CustomerService, UserSegmentService } from '../../../core/api'
import { logFailure, orElse, replyOf } from '../../../core/failures'
import { currentCustomer, renewedCustomer } from '../../../core/session'
import { storage } from '../../../platform/storage'
import type { KelmOfferRecord } from '../KelmOfferRecord'
import { addActivatedCode, readActivatedCodes } from './activatedCodes'
import { fetchOfferList, postActivation } from './offersApi'

export type OfferSettings = {
  /**
   * If it is left out, `fetchOfferList` uses the address from its own settings.
   */
  offers_with_facets_endpoint?: string
  activation_offer_endpoint?: string
  /** A text, "true" or "false", when it comes from the shell. */
  remote_offer_activation_enabled?: boolean | string
}
/**
 * A change of customer clears all but `segments`, which stay until the next fetch. `userOffers` is
 * empty until then, since there are no offers to filter.
 */
type State = {
  offers: KelmOfferRecord[]
  customerId?: string
  segments: string[]
  currentToken?: string
  activatedOfferCodes: string[]
}
type Result = { success: boolean; message?: string }

const onboardingKey = 'ONBOARDING_VIEWED'
const cpfKey = (customerId: string) => `${customerId}:cpf`

/** The stores' offers for the customer, their activation, and what the device remembers of both. */
export class KelmOffersStore {
  readonly state = createStore<State>(() => ({ offers: [], segments: [], activatedOfferCodes: [] }))

  constructor(readonly props: OfferSettings = {}) {}

  get offers() {
    return this.state.getState().offers
  }
  get activatedOffers() {
    return this.offers.filter(({ activated }) => activated)
  }
  /** The offers for the customer's segments. */
  get userOffers() {
    return this.offers.filter(({ code, segments }) => {
      if (Array.isArray(segments)) return segments.some((segment) => this.segments.includes(segment))
      console.warn('oferta sem segmentos', code)
      return false
    })
  }
  get customerId() {
    return this.state.getState().customerId
  }
  get segments() {
    return this.state.getState().segments
  }
  get currentToken() {
    return this.state.getState().currentToken
  }
  get activatedOfferCodes() {
    return this.state.getState().activatedOfferCodes
  }

  async getToken() {
    // The token is kept until it is refused or the customer changes. The placeholder 'no_token' is
    // kept in the same way.
    const token = this.currentToken ?? ((await renewedCustomer()).token || 'no_token')
    this.state.setState({ currentToken: token })
    return token
  }

  async fetchOffers() {
    // This comes first because it may clear the state, which would wipe offers set before it.
    const customerId = await this.identify()
    const segments = (await new UserSegmentService('KELM').getSegments()) ?? ''
    const offers = await fetchOfferList(this.props.offers_with_facets_endpoint)
    // Read after the download, so that a code saved in the meantime still counts.
    const activatedOfferCodes = await readActivatedCodes(customerId)
    // Set in one step, so that the offers and the codes that mark them always agree.
    this.state.setState({
      segments: segments.split(','),
      activatedOfferCodes,
      offers: offers.map(({ eans: _eans, ...offer }) => ({
        ...offer,
        activated: activatedOfferCodes.includes(offer.code),
      })),
    })
  }

  async saveActivatedOffer(code: string) {
    // The offer is marked before the device has stored it, so a slow or failing write doesn't hold
    // back the display.
    this.state.setState(({ offers }) => ({
      offers: offers.map((offer) => (offer.code === code ? { ...offer, activated: true } : offer)),
    }))
    // The code goes to the customer this store has worked for, even if another has logged in
    // since. Only a store that knows none yet asks the session.
    const codes = await addActivatedCode(this.customerId ?? (await this.identify()), code)
    if (codes) this.state.setState({ activatedOfferCodes: codes })
  }

  async activateOffer(code: string): Promise<Result> {
    // Compared as text, because the text 'false' would count as true. Without the setting there is
    // neither a request nor a saved code.
    if (String(this.props.remote_offer_activation_enabled) !== 'true') return { success: true }
    // Must run before the token is taken, or the token of a former customer would be sent. It
    // stands outside the `try`, so its failure reaches the caller.
    await this.identify()
    try {
      if (await this.activateAtBackEnd(code)) {
        // The offer is active at the back end by now, so a failed write on the device mustn't
        // change the result.
        void orElse('Não foi possível gravar a oferta', undefined, () => this.saveActivatedOffer(code))
        return { success: true }
      }
      return { success: false, message: `Falha ao ativar o desconto. ${checkConnection}` }
    } catch (failure) {
      logFailure('Não foi possível ativar', failure)
      return { success: false, message: 'Falha interna.' }
    }
  }

  alreadyInformedCPF() {
    return orElse('erro recuperando cpf do cache', false, async () =>
      Boolean(await storage.read(cpfKey(await this.identify()))),
    )
  }

  /** Saves the CPF at the back end. The device only stores that there is one. */
  putCustomerCPF(cpf: string): Promise<Result> {
    return orElse('Falha ao registrar o CPF', { success: false }, async () => {
      // Taken before the request, so that the note is stored for the customer who gave the CPF.
      const customerId = await this.identify()
      if (!(await new CustomerService('KELM').updateCPF(cpf)))
        return { success: false, message: `Falha ao ativar registrar seu CPF. ${checkConnection}` }
      // If only this write fails, the CPF is still saved, and the result stays a success.
      await orElse('erro gravando cpf no cache', undefined, () => storage.write(cpfKey(customerId), '1'))
      return { success: true }
    })
  }

  shouldShowOnboarding() {
    return orElse('shouldShowOnboarding - ', true, async () => !(await storage.read(onboardingKey)))
  }

  setViewedOnboarding() {
    return orElse('setViewedOnboarding - ', undefined, () => storage.write(onboardingKey, '1'))
  }

  /** The current customer's id. If the customer has changed, the state is cleared. */
  private async identify() {
    const customerId = (await currentCustomer()).customerId || 'no_customer_id'
    if (customerId === 'no_customer_id') console.warn('ofertas sem cliente')
    if (this.customerId !== customerId)
      this.state.setState({ customerId, currentToken: undefined, activatedOfferCodes: [], offers: [] })
    return customerId
  }

  /** Activates the offer, and tells whether it is active. If the token is refused, it retries once with a new one. */
  private async activateAtBackEnd(offerId: string, isRetry = false): Promise<boolean> {
    const { activation_offer_endpoint: endpoint = '' } = this.props
    // Read from the state, so `identify` must have run before.
    const { customerId = '' } = this
    const token = await this.getToken()
    try {
      return Boolean((await postActivation(endpoint, { customerId, offerId, token })).data)
    } catch (failure) {
      const { status, data } = replyOf(failure)
      // Looked at before the status: an offer that is active already counts as a success, whatever
      // the status is.
      if (isActiveAlready(data)) return true
      // With two 401 in a row, the first leads to a new token and the second is thrown.
      if (isRetry || (status !== 401 && status !== 403)) throw failure
      // Without this, `getToken` would give the refused token again.
      this.state.setState({ currentToken: undefined })
      return this.activateAtBackEnd(offerId, true)
    }
  }
}

const checkConnection = 'Verifique sua conexão com a internet e tente novamente.'

function isActiveAlready(reply: unknown) {
  const { message, mensagem } = (reply || {}) as { message?: unknown; mensagem?: unknown }
  return String(message || mensagem).includes('já foi ativada')
}
