import type { UnknownAction } from '@reduxjs/toolkit'
import { describeFailure, logFailure } from '../../core/failures'
import type { BasketLoad } from './basketLoads'

type Creators<Data> = {
  createRequestedAction: () => UnknownAction
  createFulfilledAction: (data: Data) => UnknownAction
  createFailedAction: (error?: unknown) => UnknownAction
}

/** Loads the data of a store entry and returns it. On a failure it returns undefined, and the entry has the error. */
export async function fillEntry<Data>(
  load: BasketLoad,
  creators: Creators<Data>,
  ask: () => Promise<Data>,
  errorOf: (failure: unknown) => unknown = describeFailure,
) {
  load.write(creators.createRequestedAction())
  try {
    const data = await ask()
    load.write(creators.createFulfilledAction(data))
    return data
  } catch (failure) {
    if (load.isCurrent()) logFailure(creators.createFailedAction().type, failure)
    load.write(creators.createFailedAction(errorOf(failure)))
    return undefined
  }
}
