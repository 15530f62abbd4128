import { textsOf, type PublishedItem } from '../../content_engine'

/** The published blocks by their ids; of two with the same id the later one counts. */
export function readWizard(component: PublishedItem | undefined) {
  const blocks = (component?.children ?? []).filter(Boolean)
  const byId = new Map(blocks.map((block) => [idOf(block), block]))
  return { picture: textsOf(component).imageApp, first: idOf(blocks[0]), byId }
}
export type PublishedWizard = ReturnType<typeof readWizard>

export const idOf = (block: PublishedItem | undefined) => textsOf(block).blockId ?? ''
