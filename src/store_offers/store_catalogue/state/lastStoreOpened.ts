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

/** Gives a visitor's last store to the customer who has logged in, so that the next one doesn't land there. */
export async function claimSectionData(store: KelmStore) {
  const section = await getSectionData(store)
  if (section) await writeRecord(key, { ...section, customerId: store.getState().customerId })
}

export const setSectionData = (store: KelmStore, { sellerId, id }: NearbyStore) =>
  updateSectionTime({ sellerId, sellerStoreId: id, customerId: store.getState().customerId })

export const updateSectionTime = (section: Omit<SectionData, 'date'>) =>
  writeRecord(key, { ...section, date: getCurrentTime() })
