import { getCurrentTime } from '../../../content_engine'
import { readRecord, writeRecord } from './deviceRecords'
import type { KelmStore } from './KelmStore'
import type { NearbyStore, SectionData } from './records'

const key = 'KelmStore:SECTION_DATA'

/** The store that was opened last on this device, unless another customer opened it. */
export async function getSectionData(store: KelmStore) {
  const section = await readRecord<SectionData>(key)
  const { customerId } = store.getState()
  return section?.customerId && section.customerId !== customerId ? undefined : section
}

/** One at a time, so that of two customers who log in at once the first gets the store. */
let last: Promise<unknown> = Promise.resolve()

/** Gives a visitor's last store to the customer who logs in, so that the next one doesn't land there. */
export function claimLastStore(customerId: string) {
  last = last.then(async () => {
    const section = customerId && (await readRecord<SectionData>(key))
    if (section && !section.customerId) await writeRecord(key, { ...section, customerId })
  })
}

export const setSectionData = (store: KelmStore, { sellerId, id }: NearbyStore) =>
  updateSectionTime({ sellerId, sellerStoreId: id, customerId: store.getState().customerId })

/** For a new place: the next visit then begins with the stores near it. */
export const forgetLastStore = () => writeRecord(key, null)

export const updateSectionTime = (section: Omit<SectionData, 'date'>) =>
  writeRecord(key, { ...section, date: getCurrentTime() })
