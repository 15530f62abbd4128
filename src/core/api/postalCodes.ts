/*
 * Finds an address by postal code or by position. CepService drops the hyphen and hands the
 * request to CepApiClient; both lookups then pass their pending answer through unlessUnknown, each
 * with its own test for a place that the back end doesn't know. Such a place gives null, and other
 * failures reach the caller.
 */
import { address } from '../../platform/address'
import type { HttpResponse } from '../../platform/http'
import { replyOf } from '../failures'
import { backEnd } from './http/backEnd'

export type CepAddress = {
  latitude?: number
  longitude?: number
  address?: string
  /** The postal code. */
  number?: string
  complement?: string
  neighborhood?: string
  city?: string
  state?: string
}
type Reply = Partial<HttpResponse>

/** The back end that turns postal codes and positions into addresses; none for a place that it doesn't know. */
export class CepApiClient {
  private readonly postalCodes

  constructor(path: string) {
    this.postalCodes = backEnd(`${path}/cepApiClient`)
  }

  getAddressFromCep(cep: string) {
    const answer = this.postalCodes.context().get<CepAddress>(address`cep/${cep}`)
    return unlessUnknown(answer, (reply) => codeOf(reply) === 404)
  }

  getAddressFromLatLong(latitude: string | number, longitude: string | number) {
    const answer = this.postalCodes.context().get<CepAddress>('cep', { latitude, longitude })
    // This lookup reports an unknown position with code 500, so the text is checked too; a 500
    // with another text is thrown on.
    return unlessUnknown(
      answer,
      (reply) => codeOf(reply) === 500 && /cep não encontrado/i.test(reply.text ?? ''),
    )
  }
}

async function unlessUnknown(
  answer: Promise<HttpResponse<CepAddress>>,
  isUnknown: (reply: Reply) => boolean,
) {
  try {
    // An answer without data also counts as unknown and gives null.
    return (await answer).data || null
  } catch (failure) {
    if (isUnknown(replyOf(failure))) return null
    throw failure
  }
}

/**
 * The code comes from the reply's body, not from its HTTP status; a body that is null or missing
 * gives undefined.
 */
const codeOf = ({ data }: Reply) => (data as { httpStatusCode?: number } | null | undefined)?.httpStatusCode

/** Addresses by postal code or position. Callers handle failures. */
export class CepService {
  private readonly client: CepApiClient

  constructor(screen: string) {
    this.client = new CepApiClient(`${screen}/cepService`)
  }

  getAddressFromCep(cep: string) {
    // Removes the first hyphen: "01310-100" is asked for as "01310100".
    return this.client.getAddressFromCep(cep.replace('-', ''))
  }

  getAddressFromLatLong(latitude: string | number, longitude: string | number) {
    return this.client.getAddressFromLatLong(latitude, longitude)
  }
}
