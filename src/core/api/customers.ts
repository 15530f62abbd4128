/*
 * Reads a customer's addresses and stores a CPF through the customers' back end. The service adds
 * the session and the handling of failures; the client below it builds paths and headers. The two
 * operations differ: the caller of `getAddresses` passes the id and token and receives failures as
 * rejections, whereas `updateCPF` takes both from the shell and answers with a boolean.
 */
import { address } from '../../platform/address'
import { orElse } from '../failures'
import { AppContext } from '../shell'
import { backEnd } from './http/backEnd'

export type CustomerAddress = {
  id: string
  recipientName?: string
  zipCode?: string
  address?: string
  number?: string
  additionalInfo?: string
  neighborhood?: string
  city?: string
  state?: string
  active?: boolean
  main?: boolean
}
type Token = string | null | undefined

/** The back end that keeps the customers' records and addresses. */
export class CustomerApiClient {
  private readonly customers

  constructor(path: string) {
    this.customers = backEnd(`${path}/customerApiClient`)
  }

  getAddresses(customerId: string, token: Token) {
    const path = address`/customer/${customerId}/address`
    // The token travels twice, as the parameter `token` and as the header that `client` sets.
    return this.client(token).get<{ addresses?: CustomerAddress[] }>(path, { token })
  }

  updateCustomer(customerId: string, token: Token, body: unknown) {
    return this.client(token).post(address`/customer/${customerId}`, body)
  }

  /**
   * Makes a client for each call, because the header depends on the token of that call. A null,
   * missing or empty token is sent as the text 'token'.
   */
  private client(token: Token) {
    return this.customers.basic({
      headers: { 'Content-Type': 'application/json', 'access-token': token || 'token' },
    })
  }
}

/** The logged-in customer's record. */
export class CustomerService {
  private readonly client: CustomerApiClient

  constructor(screen: string) {
    this.client = new CustomerApiClient(`${screen}/customerService`)
  }

  async getAddresses(customerId: string, token?: string) {
    const { data } = await this.client.getAddresses(customerId, token)
    // An answer without a body gives an empty object, so callers can destructure it, but
    // `addresses` may still be undefined.
    return data || {}
  }

  /** Stores the customer's CPF; says whether it was stored. */
  updateCPF(cpf: string) {
    return orElse('!!!!!!!!!!!!!==> Erro em updateCPF', false, async () => {
      const { customerId, token } = (await AppContext.getCredentials()) ?? {}
      // Thrown inside `orElse`, so it ends as `false` before anything is sent.
      if (!customerId) throw new Error('Ninguém conectado')
      await this.client.updateCustomer(customerId, token, { type: { pf: { cpf } } })
      return true
    })
  }
}
