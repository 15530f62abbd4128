import { PublicationLabel, type BlockProps, type FlexTessikModel } from '../../../content_engine'
import { toZembaGridModel, type GridModel } from './toZembaGridModel'
import { ZembaGridView } from './ZembaGridView'

/** Lays out published blocks of any kind in columns, in the width of its place. */
export function ZembaGrid({ componentData, data, item, width, ...page }: ZembaGridProps) {
  const component = componentData && width ? { ...componentData, width } : componentData
  return (
    <>
      <PublicationLabel configs={page.configs} publication={page.publicationData} model={item} />
      <ZembaGridView {...page} data={toZembaGridModel(component) ?? data} />
    </>
  )
}
type ZembaGridProps = BlockProps & {
  /** A grid made ready by the home page, and the model that it belongs to. */
  data?: GridModel | null
  item?: FlexTessikModel
}
