import { brandKeys } from '../../core/brand'
import { getBrandName } from '../tokens/brandNames'
import { textTransform } from './looks'
import type { Theme } from './theme'

const cases = {
  lowercase: (text: string) => text.toLowerCase(),
  uppercase: (text: string) => text.toUpperCase(),
  none: (text: string) => text,
}

/** A text in the case that the theme's brand writes its labels in. */
export const caseOf = (
  { textTransform: rules, brand }: Pick<Theme, 'textTransform' | 'brand'>,
  text: string,
  rule: 'default' | 'custom' = 'default',
) => cases[rules[rule][brand]](text)

/** `caseOf` for callers without a theme: takes a brand's key or long name, and gives nothing for any other. */
export function getTextTransform(name: string, text: string | number, custom = false) {
  const brand = brandKeys.find((key) => key === getBrandName(name))
  return brand && caseOf({ textTransform, brand }, String(text), custom ? 'custom' : 'default')
}
