import type { ComponentData, PagePublications, Publication } from './publishedContent'

type ContentRecord = Partial<
  Record<
    | 'id'
    | 'name'
    | 'position'
    | 'type'
    | 'crmkey'
    | 'url'
    | 'image'
    | 'placementId'
    | 'parent_id'
    | 'parent_name'
    | 'parent_position'
    | 'parent_type',
    unknown
  >
>

/** One record for each publication of a page, followed by one for each component below it. */
export const formatComponentsToArray = (page: PagePublications) =>
  Object.values(page).flatMap((publication) => {
    const record = fmtComponent(publication)
    return [record, ...fmtChildren(record, publication.component)]
  })

/** The components below one, at any depth; all name the publication as their parent. */
const fmtChildren = (parent: ContentRecord, component?: ComponentData): ContentRecord[] =>
  (component?.children ?? []).flatMap((child) => [fmtComponent(child, parent), ...fmtChildren(parent, child)])

function fmtComponent(item: Publication, parent: ContentRecord = {}): ContentRecord {
  const { component } = item
  const record = {
    id: item._id,
    name: item.name,
    position: item.position,
    type: component?.type || item.type,
    crmkey: item.crmkey,
    url: item.linkUrl,
    image: item.small,
    placementId: component?.placementId,
    parent_id: parent.id,
    parent_name: parent.name,
    parent_position: parent.position,
    parent_type: parent.type,
  }
  return Object.fromEntries(Object.entries(record).filter(([, value]) => value))
}
