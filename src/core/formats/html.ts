const entities = [
  ['&', '&amp;'],
  ['<', '&lt;'],
  ['>', '&gt;'],
  ['"', '&quot;'],
  ["'", '&#039;'],
] as const

/** Answers come from outside, and may hold something else where a text belongs. */
const textOf = (value: unknown) => (typeof value === 'string' ? value : '')

export const encodeHTML = (text: unknown) =>
  entities.reduce((result, [character, entity]) => result.replaceAll(character, entity), textOf(text))

/** Reads "&" first: what was encoded twice is decoded twice. */
export const decodeHTML = (text: unknown) =>
  entities.reduce((result, [character, entity]) => result.replaceAll(entity, character), textOf(text))

export const removeHTML = (text: unknown) => textOf(text).replace(/<[^>]*>/g, '')

/** The contents of the paragraphs, line by line. */
export const extractParagraph = (html: unknown) =>
  typeof html === 'string'
    ? html.match(/<p>.*<\/p>/g)?.map((paragraph) => paragraph.replace(/<\/?p>/g, ''))
    : ''
