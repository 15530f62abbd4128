import type { ReactElement } from 'react'
import type { Publication } from '../../core/api'
import type { FlexTessikModel } from '../../listing'
import type { PageSettings, PublishedItem } from '../BlockProps'
import { openPublished } from '../openPublished'
import { drawModel, drawPublished } from './drawPublished'

export type PageEntry = Publication | FlexTessikModel | null | undefined
export type PageContext = PageSettings & {
  /** Whether these entries stand at the top of the home page. */
  firstFlexTessik?: boolean
}
/** A row of a page's list. Rows of one type may be recycled for each other. */
export type PageRow = { key: string; type: string; element: ReactElement }

const isModel = (entry: Publication | FlexTessikModel): entry is FlexTessikModel =>
  Boolean(entry.type && entry.content)

/** Turns published entries and prepared models into the rows that a screen puts into its list. */
export function pageRows(entries: PageEntry[] | null | undefined, context: PageContext): PageRow[] {
  const { firstFlexTessik = false, ...settings } = context
  const page = {
    screenName: 'home',
    margins: { horizontal: 0, bottom: 0 },
    ...settings,
    place: 'home' as const,
  }
  const rows = (entries ?? []).flatMap((entry, index): PageRow[] => {
    if (!entry) return []
    const press = (item: PublishedItem) => openPublished(entry, item, settings.configs)
    // No index in the key: rows that arrive later mustn't change the keys of others, by which the list keeps its place.
    const place = `${entry.position}-${entry.type}`
    if (isModel(entry)) {
      const element = drawModel(entry, { ...page, press, publication: {} }, firstFlexTessik && index === 0)
      return element ? [{ key: place, type: entry.type ?? '', element }] : []
    }
    const { component } = entry
    const element = component && drawPublished(component, { ...page, press, publication: entry })
    return element ? [{ key: component._id ?? place, type: String(component.type), element }] : []
  })
  return withOwnKeys(rows)
}

/** An editor may publish a component twice on a page: repeated keys are numbered, whatever rows stand between them. */
function withOwnKeys(rows: PageRow[]) {
  const seen = new Map<string, number>()
  return rows.map((row) => {
    const before = seen.get(row.key) ?? 0
    seen.set(row.key, before + 1)
    return before ? { ...row, key: `${row.key}-${before}` } : row
  })
}
