/*
 * Checks which texts count as emoji alone and how their code points become a tag.
 */
import { formatEmojiTag, searchContainOnlyEmoji } from './emojiTag'

test.each([
  ['😀!', true],
  ['©', true],
  ['❤️ 🎁', true],
  ['😀 tv', false],
  ['abc😀', false],
  ['😀2', false],
  ['pão', false],
  ['!?', false],
  ['', false],
])('"%s" is a search of emoji alone: %s', (text, expected) => {
  expect(searchContainOnlyEmoji(text)).toBe(expected)
})

// A lone surrogate half is kept only when it is the whole text; in longer texts halves are
// dropped, so two unpaired ones leave an empty tag.
test.each([
  ['😀', 'U+1F600'],
  ['\u2764\ufe0f', 'U+2764-FE0F'],
  ['©', 'U+A9'],
  ['\ud83d', 'U+D83D'],
  ['a\ud83d', 'U+61'],
  ['\udc00\ud83d', ''],
  ['', ''],
])('%j has the tag "%s"', (text, tag) => {
  expect(formatEmojiTag(text, 'U+')).toBe(tag)
})
