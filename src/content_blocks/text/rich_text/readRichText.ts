/** A published text with its formats, as the editors' tool writes it. */
export type RichTextDocument = { blocks?: RawBlock[]; entityMap?: Record<string, Entity | undefined> }
export type RawBlock = {
  key?: string
  text?: string
  type?: string
  depth?: number
  data?: { align?: string }
  inlineStyleRanges?: (Range & { style: string })[]
  entityRanges?: (Range & { key: number | string })[]
}
type Range = { offset: number; length: number }
type Entity = { type?: string; data?: { url?: string; href?: string } }

/** A stretch of text that looks the same throughout. */
export type TextRun = { text: string; styles: string[]; link?: string }
export type RichBlock = {
  key: string
  type: string
  depth: number
  align?: string
  /** The place of an item in its numbered list. */
  number?: number
  runs: TextRun[]
}

type Cut = (block: RawBlock, entityMap: NonNullable<RichTextDocument['entityMap']>) => TextRun[]

/** The blocks of a document, each cut into runs of one look; a page may have a way of its own to cut them. */
export function readRichText(
  { blocks = [], entityMap = {} }: RichTextDocument,
  cut: Cut = runsOf,
): RichBlock[] {
  const counts: number[] = []
  return blocks.map((block, index) => {
    const { key = String(index), type = 'unstyled', depth = 0 } = block
    const runs = cut(block, entityMap)
    const ordered = type === 'ordered-list-item'
    const number = ordered ? (counts[depth] ?? 0) + 1 : undefined
    // A block ends the numbering of deeper lists; one that isn't a numbered item also ends that of its own depth.
    counts.length = Math.min(counts.length, depth)
    if (number) counts[depth] = number
    return { key, type, depth, number, runs, align: block.data?.align }
  })
}

function runsOf(block: RawBlock, entityMap: NonNullable<RichTextDocument['entityMap']>): TextRun[] {
  const { text = '', inlineStyleRanges = [], entityRanges = [] } = block
  const ranges = [...inlineStyleRanges, ...entityRanges]
  const edges = new Set([
    0,
    text.length,
    ...ranges.flatMap(({ offset, length }) => [offset, offset + length]),
  ])
  const cuts = [...edges].filter((edge) => edge <= text.length).sort((a, b) => a - b)
  return cuts.slice(1).map((end, index) => {
    const start = cuts[index]!
    const covers = ({ offset, length }: Range) => offset <= start && end <= offset + length
    const entity = entityRanges.find(covers)
    const { url, href } = (entity && entityMap[entity.key]?.data) ?? {}
    return {
      text: text.slice(start, end),
      styles: inlineStyleRanges.filter(covers).map(({ style }) => style),
      link: url ?? href,
    }
  })
}
