const emoji = /[©®\u2000-\u3300]|[\ud83c-\ud83e][\ud000-\udfff]/
const isHalf = (code: number) => code >= 0xd800 && code <= 0xdfff

/** Whether a search holds emoji and no letters or digits. */
export const searchContainOnlyEmoji = (text: string) => emoji.test(text) && !/[0-9A-Za-z]/.test(text)

/** The tag of the products for an emoji text; empty for an empty text. */
export function formatEmojiTag(text: string, prefix: string) {
  const codes = Array.from(text, (character) => character.codePointAt(0) ?? 0)
  const whole = text.length > 1 ? codes.filter((code) => !isHalf(code)) : codes
  const tag = whole.map((code) => code.toString(16)).join('-')
  return tag && prefix + tag.toUpperCase()
}
