/*
 * Shows the offers view in a dialog whose visibility the caller controls.
 */
import { Navigation } from '../../design_kit'
import type { DialogProps } from '../shared/DialogProps'
import { MoreOffersView } from './MoreOffersView'

/** All sellers' offers of the SKU in `params`. */
export function MoreOffersDialog({ params, show, onHide }: DialogProps) {
  // Without params both are undefined, so the dialog keeps its title but has no content.
  const { id, sku } = (params ?? {}) as { id?: string; sku?: string }
  return (
    <Navigation title="Mais Ofertas" background spacing={null} visible={show} onHide={onHide}>
      {id && sku && <MoreOffersView productId={id} sku={sku} />}
    </Navigation>
  )
}
