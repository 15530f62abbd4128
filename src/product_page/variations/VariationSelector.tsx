import { useMainOffer } from '../store/productHooks'
import { useFirstSelection } from '../shared/useFirstSelection'
import { useTellSelection } from './useTellSelection'
import { VariationChoices } from './VariationChoices'

/**
 * The variations on the product's page. Those without an alternative are preselected, and each new offer is reported.
 */
export function VariationSelector({ productId }: { productId: string }) {
  const { offer } = useMainOffer(productId)
  useFirstSelection(productId)
  useTellSelection(offer?.id)
  return <VariationChoices productId={productId} />
}
