import { orElse } from '../../../core/failures'
import { storage } from '../../../platform/storage'

/** Whose the personal records are; a visitor's have a name as well. */
const ownerOf = (customerId?: string) => customerId || 'NOT_LOGGED'
export const keyOf = (name: string, customerId?: string) => `KelmStore:${name}_${ownerOf(customerId)}`

/** What the device keeps under a key; none where that can't be read. */
export const readRecord = <Value>(key: string) =>
  orElse(`KelmStore.read error: ${nameOf(key)}`, undefined, async () => {
    const text = await storage.read(key)
    return text ? ((JSON.parse(text) as Value | null) ?? undefined) : undefined
  })

/** A device that keeps nothing holds nobody up. */
export const writeRecord = (key: string, value: unknown) =>
  orElse(`KelmStore.write error: ${nameOf(key)}`, undefined, () => storage.write(key, JSON.stringify(value)))

/** The key without its owner, for the log. */
const nameOf = (key: string) => key.replace(/_[^_]*$/, '')
