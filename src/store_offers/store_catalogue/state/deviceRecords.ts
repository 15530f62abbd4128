import { orElse } from '../../../core/failures'
import { storage } from '../../../platform/storage'

/** The owner in the keys of personal records. Visitors share one. */
const ownerOf = (customerId?: string) => customerId || 'NOT_LOGGED'
export const keyOf = (name: string, customerId?: string) => `KelmStore:${name}_${ownerOf(customerId)}`

/** Reads a record from the device; nothing where it is missing or can't be read. */
export const readRecord = <Value>(key: string) =>
  orElse(`KelmStore.read error: ${nameOf(key)}`, undefined, async () => {
    const text = await storage.read(key)
    return text ? ((JSON.parse(text) as Value | null) ?? undefined) : undefined
  })

/** Writes a record to the device. A failure is only logged. */
export const writeRecord = (key: string, value: unknown) =>
  orElse(`KelmStore.write error: ${nameOf(key)}`, undefined, () => storage.write(key, JSON.stringify(value)))

/** The key without its owner, for the log. */
const nameOf = (key: string) => key.replace(/_[^_]*$/, '')
