import type { ReactNode } from 'react'
import { useComposition } from '../store/productHooks'
import { usePageState } from '../store/usePageState'
import { PublicationRenderer } from './PublicationRenderer'

/** What editors publish at a position of a product's page. */
export function PublicationSlot({ productId, position, onEmpty }: PublicationSlotProps) {
  const publication = useComposition(productId)?.components?.[position]
  const debug = usePageState(({ location }) => location.query?.log === 'positions')
  return <PublicationRenderer publication={publication} position={position} onEmpty={onEmpty} debug={debug} />
}
type PublicationSlotProps = {
  productId: string
  position: string
  /** Shown while nothing is published. */
  onEmpty?: ReactNode
}
