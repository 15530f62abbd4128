import type { PublishedType } from './PublishedType'

/** The published types by name, in small letters; a description's code runs when a page first shows the type. */
export type PublishedTypes = Readonly<Record<string, () => PublishedType>>
let types = new Map<string, () => PublishedType>()

/** Called at start-up. */
export function setPublishedTypes(table: PublishedTypes) {
  types = new Map(Object.entries(table))
}

export const findPublishedType = (name = '') => types.get(name.toLowerCase())?.()
