import type { Theme } from './theme'

const cases = {
  lowercase: (text: string) => text.toLowerCase(),
  uppercase: (text: string) => text.toUpperCase(),
  none: (text: string) => text,
}

/** A text in the case that the theme's brand writes its labels in. */
export const caseOf = (
  { textTransform, brand }: Theme,
  text: string,
  rule: 'default' | 'custom' = 'default',
) => cases[textTransform[rule][brand]](text)
