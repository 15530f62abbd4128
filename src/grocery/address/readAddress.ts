import { readId, readNumber, readRecord, readRecords, readText } from '../../core/answers'
import type { PartnerAddress } from './PartnerAddress'

/** Reads an address of the partner's. Fields that the app doesn't know stay, and are sent back when it is changed. */
export function readAddress(value: unknown): PartnerAddress {
  const address = readRecord(value)
  return {
    ...address,
    id: readId(address.id),
    name: readText(address.name),
    postal_code: readText(address.postal_code),
    street_name: readText(address.street_name),
    street_number: readText(address.street_number),
    zone: readText(address.zone),
    additional_info: readText(address.additional_info),
    city_name: readText(address.city_name),
    state_id: readText(address.state_id),
    latitude: readNumber(address.latitude),
    longitude: readNumber(address.longitude),
  }
}

/** The address that was asked for, or none; a record without a single field says nothing. */
export const readCurrent = (value: unknown) => {
  if (!value) return null
  return Object.keys(readRecord(value)).length ? readAddress(value) : undefined
}

export const readAddresses = (value: unknown) =>
  Array.isArray(value)
    ? readRecords(value, (record) => {
        const address = readAddress(record)
        return address.id === undefined ? undefined : address
      })
    : undefined
