import { backEnd } from '../../core/api'
import { readNumber, readRecord, readText } from '../../core/answers'
import { BrandManager } from '../../core/brand'
import { replyOf } from '../../core/failures'
import { address } from '../../platform/address'
import { createRequest } from '../store/createRequest'
import type { PublishedComponent, Slot } from './tessikRecords'

/** Loads what editors publish for a place. The request holds nothing about the customer. A place may be empty. */
export const tessikGet = createRequest('tessikGet', {
  send: ({ typeScreen }: Slot) =>
    backEnd('fennuMarket/tessikApiClient')
      .plain()
      .get(address`/tessik-api/publications/app/${BrandManager.brandName}/mercado/${typeScreen}`, {
        v: '1.1',
      }),
  read: (data) => new Map(Object.entries(readRecord(data))),
  keep: (published, { typeScreen, position }) => ({
    typeScreen,
    position,
    component: readComponent(readRecord(published.get(position)).component),
  }),
  // The markets below needn't wait for it.
  isBusy: false,
  about: ({ typeScreen, position }) => `${typeScreen} ${position}`,
  isExpected: (failure) => replyOf(failure).status === 404,
})

function readComponent(value: unknown): PublishedComponent | undefined {
  if (!value) return undefined
  const { type, mobileImage, backgroundColor, height } = readRecord(value)
  return {
    type: readText(type),
    mobileImage: readText(mobileImage),
    backgroundColor: readText(backgroundColor),
    height: readNumber(height),
  }
}
