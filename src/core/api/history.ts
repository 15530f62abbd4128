/*
 * Posts each viewed store to the history back end. The service passes on the body of the answer;
 * the client holds the path and uses a context client, so the shell's context goes along with the
 * request.
 */
import { orElse, replyOf } from '../failures'
import { backEnd } from './http/backEnd'

type ViewedStore = { customerId: string; sellerStoreId: string; sellerId: string }

/** The back end that remembers what customers looked at. */
export class UserHistoryApiClient {
  private readonly history

  constructor(path: string) {
    this.history = backEnd(`${path}/userHistoryApiClient`)
  }

  addStore(store: ViewedStore) {
    return this.history.context().post('/viewed-stores', store)
  }
}

/** Remembers the stores that a customer looked at. */
export class UserHistoryService {
  private readonly client: UserHistoryApiClient

  constructor(screen: string) {
    this.client = new UserHistoryApiClient(`${screen}/userHistoryService`)
  }

  addStore(customerId: string, sellerStoreId: string, sellerId: string) {
    // A failure does not reject: `replyOf` supplies the result instead, so callers cannot take a
    // returned value as proof that the store was added.
    return orElse('addStore error - ', replyOf, async () => {
      const { data } = await this.client.addStore({ customerId, sellerStoreId, sellerId })
      return data
    })
  }
}
