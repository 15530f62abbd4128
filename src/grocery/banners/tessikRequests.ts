import { TessikApiClient } from '../../core/api'
import { replyOf } from '../../core/failures'
import { address } from '../../platform/address'
import { createRequest } from '../store/createRequest'
import type { PublishedComponent, Slot } from './tessikRecords'

/** Asks what is published for a place. Nothing published is no failure. */
export const tessikGet = createRequest(
  'tessikGet',
  async ({ typeScreen, position }: Slot) => {
    const path = address`mercado/${typeScreen}`
    const { data } = await new TessikApiClient('fennuMarket').fetchPublications(path, { v: '1.1' })
    const found = new Map(Object.entries(data ?? {})).get(position) as
      { component?: PublishedComponent } | undefined
    return { typeScreen, position, component: found?.component }
  },
  {
    // The markets below needn't wait for it.
    isBusy: false,
    about: ({ typeScreen, position }) => `${typeScreen} ${position}`,
    isExpected: (failure) => replyOf(failure).status === 404,
  },
)
