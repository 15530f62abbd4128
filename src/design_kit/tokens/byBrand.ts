/*
 * Types a table with one value per brand and builds one that holds the same value throughout. An
 * object isn't copied: all four keys share it.
 */
import type { BrandKey } from '../../core/brand'

/** One value for each brand. */
export type ByBrand<Value = string> = Record<BrandKey, Value>

export const everyBrand = <Value>(value: Value): ByBrand<Value> => ({
  ovra: value,
  teka: value,
  pilo: value,
  vrun: value,
})
