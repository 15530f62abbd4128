import { PublicationLabel, type BlockProps, type FlexTessikModel } from '../../../content_engine'
import { toZembaGridModel, type GridModel } from './toZembaGridModel'
import { ZembaGridView } from './ZembaGridView'

/** Lays out published blocks of any kind in columns. */
export function ZembaGrid({ componentData, publicationData, data, item, ...page }: ZembaGridProps) {
  const model = toZembaGridModel(componentData) ?? data
  return (
    <>
      <PublicationLabel configs={page.configs} publication={publicationData} model={item} />
      <ZembaGridView {...page} data={model} />
    </>
  )
}
type ZembaGridProps = BlockProps & {
  /** A grid made ready by the home page, and the model that it belongs to. */
  data?: GridModel | null
  item?: FlexTessikModel
}
