import { Constants } from '../../core/listing_rules'
import { orElse } from '../../core/failures'
import { storage } from '../../platform/storage'
import type { ExploreSession } from '../store/sessionSlice'

type Owner = Pick<ExploreSession, 'customerId' | 'sitePage'>

/** The storage key of a customer's chosen profiles, which each `sitePage` has for itself. */
const choiceKey = ({ customerId, sitePage }: Owner) =>
  Constants.SAVED_CUSTOMER_CLUSTERS_IDS_PREFIX + (sitePage && `${sitePage.toUpperCase()}:`) + customerId
const viewedKey = ({ customerId }: Owner) => `@EXPLORE_ONBOARDING_VIEWED:${customerId}`

/** One at a time, so that of two customers who log in at once the first gets the choice. */
let lastClaim: Promise<void> = Promise.resolve()

/** Gives a visitor's choice to the customer who logs in. If that one has made another, it is dropped. */
export const claimChoice = (owner: Owner) =>
  (lastClaim = lastClaim.then(() =>
    orElse('claimChoice error', undefined, async () => {
      if (!owner.customerId) return
      const own = choiceKey(owner)
      const visitors = choiceKey({ ...owner, customerId: '' })
      const { [own]: chosen, [visitors]: left } = await storage.readAll([own, visitors])
      if (!left) return
      await storage.writeAll({
        [visitors]: '',
        ...(!chosen && { [own]: left, [viewedKey(owner)]: 'true' }),
      })
    }),
  ))

/** The titles of the saved profiles; an empty list where they can't be read. */
export const getSavedCustomerClustersIds = (owner: Owner) =>
  orElse('getSavedCustomerClustersIds error', [], async () => {
    await lastClaim
    const titles: unknown = JSON.parse((await storage.read(choiceKey(owner))) || '[]')
    return Array.isArray(titles) ? titles.map(String) : []
  })

/** Whether the customer has yet to choose profiles. */
export const canLoadFirstLaunch = (owner: Owner) =>
  orElse('FirstLaunch error', true, async () => {
    await lastClaim
    const [viewed, choice] = await Promise.all([viewedKey(owner), choiceKey(owner)].map(storage.read))
    return viewed !== 'true' || !choice
  })

export const resetFirstLaunch = (owner: Owner) =>
  orElse('_resetFirstLaunch error', undefined, () =>
    storage.writeAll({ [viewedKey(owner)]: 'false', [choiceKey(owner)]: '' }),
  )

export const finishOnboarding = (owner: Owner, titles: string[]) =>
  orElse('finishOnboarding error', undefined, () =>
    storage.writeAll({ [choiceKey(owner)]: JSON.stringify(titles), [viewedKey(owner)]: 'true' }),
  )
