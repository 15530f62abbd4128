import { address, type Query } from '../../platform/address'
import { orElse } from '../failures'
import { backEnd } from './http/backEnd'

/** The back end that knows which delivery options reach a place. */
export class FreightApiClient {
  private readonly freight

  constructor(path: string) {
    this.freight = backEnd(`${path}/freightApiClient`)
  }

  getFreightOption(optionId: string, query: Query) {
    return this.freight.context().get(address`freight-option/${optionId}`, query)
  }
}

/** Whether the subscription's free delivery reaches a place. */
export class FreightService {
  private readonly client: FreightApiClient

  constructor(screen: string) {
    this.client = new FreightApiClient(`${screen}/freightService`)
  }

  /** The answer's status 204 says that it reaches the postal code. */
  getPrimeZipcodeSearch(zipcode: string) {
    return orElse('getPrimeZipcodeSearch error - ', null, () =>
      this.client.getFreightOption('CONVENTIONALPRIME', { cep: zipcode.replace('-', '') }),
    )
  }
}
