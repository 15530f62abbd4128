import { createAction } from '@reduxjs/toolkit'
import type { PageLocation } from '../../product/visit'
import type { ProductConfiguration } from '../../config/productConfiguration'

type Draw = {
  userId?: string
  name?: string
  configuration: Pick<ProductConfiguration, 'experiments'>
  /** Replaces the drawn variant. */
  override?: string
  location?: PageLocation
}

/** The variant of an experiment for a user, the same each time. The page's address may name another one. */
export function experiment({ userId = '', name = '', configuration, override, location }: Draw) {
  const settings = configuration.experiments[name]
  if (!settings) throw new Error(`Experimento desconhecido: ${name}`)
  const { choices, weights } = settings
  const place = placeOf([userId, name, ...choices, ...weights].join('#'))
  return { [name]: override ?? location?.query?.[`EXPERIMENT_${name}`] ?? choices[drawIndex(weights, place)] }
}

export const setExperiment = createAction('SET_EXPERIMENT', (name: string, variant?: string) => ({
  payload: { id: name, version: variant },
}))

/** The index of the weight whose share contains `place`, a number from 0 up to 1. */
function drawIndex(weights: readonly number[], place: number) {
  const total = weights.reduce((sum, weight) => sum + weight, 0)
  let end = 0
  return weights.findIndex((weight) => place * total < (end += weight))
}

/** A hash of the text as a number from 0 up to 1, evenly distributed. */
function placeOf(text: string) {
  let hash = 0x811c9dc5
  for (const character of text) hash = Math.imul(hash ^ (character.codePointAt(0) ?? 0), 0x01000193)
  hash = Math.imul(hash ^ (hash >>> 16), 0x85ebca6b)
  hash = Math.imul(hash ^ (hash >>> 13), 0xc2b2ae35)
  return ((hash ^ (hash >>> 16)) >>> 0) / 2 ** 32
}
