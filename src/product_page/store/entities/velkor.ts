import type { Breadcrumb } from '../../product/categories'
import { formatVelkorData } from '../../loading/missingProduct'
import { defineCall } from '../calls/defineCall'
import { entriesSlice, type CallFlags } from '../calls/follow'

/** Where the product lies on the site. */
export type VelkorEntry = CallFlags & { readonly result?: { readonly breadcrumb?: Breadcrumb } }
export type VelkorAnswer = Parameters<typeof formatVelkorData>[0] & { readonly redirectTo?: string }

export const velkorCall = defineCall<VelkorAnswer>('FETCH_VELKOR')

/** By product id. */
export const velkor = entriesSlice<VelkorEntry>(({ follow }) => [
  follow(velkorCall, {
    answered: (answer) => ({ result: formatVelkorData(answer) }),
    failed: () => ({ result: { breadcrumb: [] } }),
  }),
])
