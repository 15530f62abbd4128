import type { RawBlock, RichTextDocument, TextRun } from './readRichText'

type Look = { offset: number; length: number; style: string; link?: string }

/**
 * Cuts a block into runs with at most one look each: where ranges overlap, the first wins. A range without a known
 * format makes the document unreadable.
 */
export function singleLooks(
  block: RawBlock,
  entityMap: NonNullable<RichTextDocument['entityMap']>,
): TextRun[] {
  const { text = '' } = block
  if (!text || !block.type) return []
  const runs: TextRun[] = []
  let end = 0
  for (const { offset, length, style, link } of looksOf(block, entityMap)) {
    if (end && offset <= end) continue
    runs.push({ text: text.slice(end, offset), styles: [] })
    end = offset + length
    runs.push({ text: text.slice(offset, end), styles: [style], link })
  }
  return [...runs, { text: text.slice(end), styles: [] }].filter((run) => run.text)
}

function looksOf(
  { inlineStyleRanges, entityRanges }: RawBlock,
  entityMap: NonNullable<RichTextDocument['entityMap']>,
): Look[] {
  if (!inlineStyleRanges || !entityRanges) throw new Error('bloco sem formatos')
  const linked = entityRanges.map(({ key, ...range }) => {
    const entity = Object.hasOwn(entityMap, key) ? entityMap[key] : undefined
    if (!entity) throw new Error('formato desconhecido')
    const { type = '', data } = entity
    return { ...range, style: type, link: type === 'LINK' ? data?.url || data?.href : undefined }
  })
  return [...inlineStyleRanges, ...linked].sort((one, other) => one.offset - other.offset)
}
