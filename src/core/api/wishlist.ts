/*
 * Turns the answers of the wishlist back end into plain values that screens can use without
 * handling errors. A call goes through `BrennocApiClient`, and one of the helpers at the end wraps
 * it: `orNothing` for fields, `accepted` for a yes or no, or `orElse` directly where another
 * fallback is needed. A failed request therefore looks like an empty or false result, not a
 * rejection. Adding to or removing from the default list also emits 'refreshWishlist', once the
 * back end has accepted the change.
 */
import type { HttpResponse } from '../../platform/http'
import { readRecords, readText } from '../answers'
import { appEvents } from '../events'
import { orElse, type Missing } from '../failures'
import { credentials } from './credentials'
import type { ProductCellRecord } from './productCell'
import { BrennocApiClient, type WishlistProducts } from './wishlistClient'

/** The customer's saved products. */
export class BrennocService {
  private readonly client: BrennocApiClient

  /**
   * The path grows with each layer: 'wishlist' becomes 'wishlist/brennocService' here, and the
   * client appends its own name.
   */
  constructor(screen: string) {
    this.client = new BrennocApiClient(`${screen}/brennocService`)
  }

  /**
   * `listId` is the location header unchanged, such as '/wishlist/' followed by the id. Strip the
   * prefix before passing it to the other methods. After a failure the field is absent, while an
   * answer without the header gives ''.
   */
  createNewWishlist(body: unknown) {
    return orNothing('createWishlist', async () => {
      const { headers, data } = await this.client.createNewWishlist(body)
      return { listId: headers.location ?? '', collaboratorsInvalidEmails: data.invalidEmails ?? [] }
    })
  }

  /**
   * If the answer has no total, `numberOfLists` is an empty array rather than a number, so check
   * its type before counting with it. A failed request leaves both fields out.
   */
  getWishlists(limit = 10, offset = 0) {
    return orNothing('getWishlist', async () => {
      const { data } = await this.client.getAllUserWishlist({ limit, offset })
      return { wishlists: data.wishlists ?? [], numberOfLists: data._result?.total ?? [] }
    })
  }

  getSharedListsWithMe(limit = 10, offset = 0) {
    return orNothing('getSharedListsWithMe', async () => {
      const { data } = await this.client.getSharedListsWithMe({ limit, offset })
      return { sharedWishlists: data.wishlists ?? [], numberOfSharedLists: data._result?.total ?? [] }
    })
  }

  /**
   * A failure gives an empty array, whose `name` and other fields read as undefined; an answer
   * that merely lacks fields gives an object with defaults. The two can be told apart with
   * `Array.isArray`.
   */
  getWishlistInfoById(listId: string) {
    const nothing: Missing<ListInfo> = []
    return orElse('getWishlistById error >>', nothing, async (): Promise<ListInfo> => {
      const { data } = await this.client.getWishlistInfoById(listId)
      return {
        collaborators: data.collaborators ?? [],
        name: data.name ?? '',
        isPublic: data.public ?? false,
        isMainList: data.main ?? false,
      }
    })
  }

  /**
   * Only a 204 counts as success here; a 200 would give false.
   */
  updateWishlistInfoById(listId: string, body: unknown) {
    return accepted('updateWishlistInfoById', [204], () => this.client.updateWishlistInfoById(listId, body))
  }

  deleteWishlistById(listId: string) {
    return accepted('deleteWishlistById', [204], () => this.client.deleteWishlistById(listId))
  }

  /**
   * Adding a collaborator is confirmed by 200, unlike removing one, which needs 204.
   */
  addCollaboratorToList(listId: string, body: unknown) {
    return accepted('addCollaboratorToList', [200], () => this.client.addCollaboratorToList(listId, body))
  }

  removeCollaboratorFromList(listId: string, collaboratorId: string) {
    return accepted('removeCollaboratorFromList', [204], () =>
      this.client.removeCollaboratorFromList(listId, collaboratorId),
    )
  }

  /**
   * A null `listId` means the default list. The client sends `limit` and `offset` on, so a call
   * brings one page, not the whole list.
   */
  getProductsFromWishlist(listId: string | null = null, limit = 10, offset = 0) {
    return orNothing('getProductsFromWishlist', async () =>
      productsOf(await this.client.getProductsFromList({ listId, limit, offset })),
    )
  }

  /** The ids of the saved variations, by which product cells are marked as favourites. */
  getDefaultWishlistProductSkus(limit = 100, offset = 0) {
    // One page of up to 100 products is read by default; ids beyond it need a further call with a
    // higher `offset`. A failure gives an empty list.
    return orElse('getDefaultWishlistProductSkus error >>', [], async () => {
      const { data } = await this.client.getProductsFromList({ limit, offset })
      return readRecords(data.products, ({ sku }) => readText(sku))
    })
  }

  /**
   * With a null `listId` this removes from the default list, yet emits no 'refreshWishlist',
   * unlike `removeProductFromDefaultWishList`.
   */
  deleteProductFromWishlist(listId: string | null = null, sku: string) {
    return accepted('deleteProductFromWishlist', [204], () =>
      this.client.removeProductFromList({ listId }, sku),
    )
  }

  async addProductToDefaultWishList(product: ProductCellRecord, notify = true) {
    const added = await accepted('addProductToDefaultWishList', [200, 201, 204], () =>
      this.client.addProductToDefaultWishList(product),
    )
    // Comes after the answer, so listeners that reload find the change already made. The wait
    // delays the result, but a failed announcement can't turn `added` to false.
    if (added && notify) await announceChange()
    return added
  }

  async removeProductFromDefaultWishList(sku: string, notify = true) {
    const removed = await accepted('removeProductFromDefaultWishList', [204], () =>
      this.client.removeProductFromDefaultWishList(sku),
    )
    // A caller that makes several changes can pass `notify` as false to keep the screens from
    // being told after each one.
    if (removed && notify) await announceChange()
    return removed
  }

  /**
   * Like `createNewWishlist`, this returns the location path, not the bare id; '' stands for a
   * failure as well as for a missing header.
   */
  createTemporaryList(body: unknown = {}) {
    return orElse('createTemporaryList error >>', '', async () => {
      const { headers } = await this.client.createTemporaryList(body)
      return headers.location ?? ''
    })
  }

  getProductFromTemporaryList(listId: string) {
    return orNothing('getProductFromTemporaryList', async () =>
      productsOf(await this.client.getProductsFromTemporaryList(listId)),
    )
  }

  /**
   * Accepts 201 and 204, but not the 200 that `addProductToDefaultWishList` also takes.
   */
  addProductToTemporaryList(listId: string, body: unknown) {
    return accepted('addProductToTemporaryList', [201, 204], () =>
      this.client.addProductsToTemporaryList(listId, body),
    )
  }

  removeProductFromTemporaryList(listId: string, sku: string) {
    return accepted('removeProductFromTemporaryList', [204], () =>
      this.client.removeProductsFromTemporaryList(listId, sku),
    )
  }

  /**
   * Needs a customer's session, since the client sends the credentials along; a mere 204 would
   * count as failure.
   */
  mergeTemporaryList(listId: string, body: unknown = {}) {
    return accepted('mergeTemporaryList', [200], () => this.client.mergeTemporaryWithWishlist(listId, body))
  }
}
type ListInfo = { collaborators: unknown[]; name: string; isPublic: boolean; isMainList: boolean }

/** The fields of an answer; none of them if the request fails. */
const orNothing = <Result extends object>(label: string, run: () => Promise<Result>) =>
  orElse<Partial<Result>, Partial<Result>>(`${label} error >>`, {}, run)

/** Whether the back end answers with one of the statuses that mean success. */
const accepted = (label: string, statuses: number[], send: () => Promise<HttpResponse>) =>
  orElse(`${label} error >>`, false, async () => statuses.includes((await send()).status))

/**
 * Shared by the default, further and temporary lists, whose answers have the same shape. A missing
 * total gives an empty array here too.
 */
const productsOf = ({ data }: HttpResponse<WishlistProducts>) => ({
  products: data.products ?? [],
  numberOfProducts: data._result?.total ?? [],
})

/** Notifies the screens that show the default list. If that fails, the change itself is done all the same. */
const announceChange = () =>
  orElse('refreshWishlist error >>', undefined, async () =>
    appEvents.emit('refreshWishlist', await credentials()),
  )
