import { useMainOffer } from '../store/productHooks'
import { useFirstSelection } from '../shared/useFirstSelection'
import { useTellSelection } from './useTellSelection'
import { VariationChoices } from './VariationChoices'

/** The page's own choice of variations: it begins with what needs no choice, and tells of each offer it leads to. */
export function VariationSelector({ productId }: { productId: string }) {
  const { offer } = useMainOffer(productId)
  useFirstSelection(productId)
  useTellSelection(offer?.id)
  return <VariationChoices productId={productId} />
}
