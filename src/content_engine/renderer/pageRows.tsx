import type { ReactElement } from 'react'
import type { Publication } from '../../core/api'
import type { BlockProps } from '../BlockProps'
import type { FlexTessikModel } from '../../listing'
import { openPublished } from '../openPublished'
import { BlockBoundary } from './BlockBoundary'
import { Factory } from './Factory'
import { drawHomeModel, type HomeContext } from './homeModels'

export type PageEntry = Publication | FlexTessikModel | null | undefined
export type PageContext = HomeContext & Pick<BlockProps, 'margins'> & { firstFlexTessik?: boolean }

/** A row of a page's one list. Rows of a type may share a place that was recycled. */
export type PageRow = { key: string; type: string; element: ReactElement }

const isModel = (entry: Publication | FlexTessikModel): entry is FlexTessikModel =>
  Boolean(entry.type && entry.content)

/** Turns published entries and prepared models into the rows that a screen puts into its list. */
export function pageRows(entries: PageEntry[] | null | undefined, context: PageContext): PageRow[] {
  const { screenName = 'home', configs, margins = { horizontal: 0, bottom: 0 }, firstFlexTessik } = context
  const rows = (entries ?? []).flatMap((entry, index): PageRow[] => {
    if (!entry) return []
    const place = `${index + 1}-${entry.position}`
    if (isModel(entry)) {
      const { type = '' } = entry
      const element = drawHomeModel(entry, { ...context, isFirst: firstFlexTessik && index === 0 })
      if (!element) return []
      return [{ key: place, type, element: <BlockBoundary name={type}>{element}</BlockBoundary> }]
    }
    const { component } = entry
    if (!component) return []
    const element = (
      <Factory
        screenName={screenName}
        publicationData={entry}
        componentData={component}
        configs={configs}
        margins={margins}
        onPress={(item) => openPublished(item, configs)}
      />
    )
    return [{ key: component._id ?? place, type: String(component.type), element }]
  })
  return withOwnKeys(rows)
}

/** An editor may publish a component twice on a page. */
function withOwnKeys(rows: PageRow[]) {
  const seen = new Set<string>()
  return rows.map((row, index) => {
    const key = seen.has(row.key) ? `${row.key}-${index}` : row.key
    seen.add(key)
    return { ...row, key }
  })
}
