import type { Breadcrumb } from '../../product/categories'
import { defineCall } from '../calls/defineCall'
import { entriesSlice, type CallFlags } from '../calls/follow'

/** The product's place on the site. */
export type VelkorEntry = CallFlags & { readonly result?: { readonly breadcrumb?: Breadcrumb } }
type Place = { readonly url?: string; readonly id?: string; readonly name?: string }
export type VelkorAnswer = { readonly breadcrumb?: readonly Place[]; readonly redirectTo?: string }

/** The slug service's answer with its breadcrumb in reverse order. */
export const formatVelkorData = <Answer extends VelkorAnswer>(answer: Answer) => ({
  ...answer,
  breadcrumb: [...(answer.breadcrumb ?? [])].reverse(),
})

export const velkorCall = defineCall<VelkorAnswer>('FETCH_VELKOR')

/** By product id. If a reload fails, the place that was found before stays. */
export const velkor = entriesSlice<VelkorEntry>(({ follow }) => [
  follow(velkorCall, {
    answered: (answer) => ({ result: formatVelkorData(answer) }),
    failed: (_failure, { result = { breadcrumb: [] } }) => ({ result }),
  }),
])
