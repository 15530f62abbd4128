import type { PublishedItem } from '../../../content_engine'

/** The cover and the links of an option: it holds them, or is the cover itself. */
export function readOption(option: PublishedItem): { cover: PublishedItem; links: PublishedItem[] } {
  const children = (option.children ?? []).filter(Boolean)
  if (option.type !== 'zemba-select') return { cover: option, links: children }
  const childOf = (type: string) => children.find((child) => child.type === type)
  return {
    cover: childOf('zemba-select-showcase-cover') ?? {},
    links: (childOf('zemba-select-showcase-list')?.children ?? []).filter(Boolean),
  }
}

export const optionLabel = ({ coverTitle, selectText }: PublishedItem) =>
  String(coverTitle || selectText || '')
