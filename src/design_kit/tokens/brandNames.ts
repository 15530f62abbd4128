import { brandKeys, brandNames } from '../../core/brand'

const keyOf = (name: string) => brandKeys.find((key) => key === name || brandNames[key] === name)

/** The key of a brand given by its long name in lower case; any other text stays as it is. */
export const getBrandName = (name: string) => keyOf(name) ?? name

/** A brand's name as customers read it: "Pilostra" for `pilo`. */
export function getFullBrandName(key: string) {
  const brand = brandKeys.find((known) => known === key)
  return brand ? brandNames[brand].replace(/^./, (first) => first.toUpperCase()) : key
}
