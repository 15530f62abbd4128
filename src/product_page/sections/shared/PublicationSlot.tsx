import type { ReactNode } from 'react'
import { drawPublished, homeTarget } from '../../../content_engine'
import { useOpener } from '../../../core/links'
import { useComposition } from '../../store/productHooks'

/** What editors publish at a position of the product's page; without it, what is given to stand there. */
export function PublicationSlot({ productId, position, onEmpty = null }: PublicationSlotProps) {
  const component = useComposition(productId)?.components?.[position]
  const open = useOpener()
  if (!component) return onEmpty
  return drawPublished(component, {
    place: 'product',
    screenName: 'productPage',
    publication: { position },
    press: (item) => open(homeTarget(item)),
  })
}
type PublicationSlotProps = { productId: string; position: string; onEmpty?: ReactNode }
