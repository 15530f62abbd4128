import { textsOf, type BlockProps } from '../../../content_engine'
import { ZembaVitrineCarouselContainer } from './ZembaVitrineCarouselContainer'
import { ZembaVitrineGrid } from './ZembaVitrineGrid'
import { ZembaVitrinePickupStore } from './ZembaVitrinePickupStore'

/** A published shelf of products: a ranked grid, what one store has for pick-up, or a row. */
export function ZembaVitrine(props: BlockProps) {
  const { viewType, isPickupStore } = textsOf(props.componentData)
  if (viewType === 'grid') return <ZembaVitrineGrid {...props} />
  if (isPickupStore === 'sim') return <ZembaVitrinePickupStore {...props} />
  return <ZembaVitrineCarouselContainer {...props} />
}
