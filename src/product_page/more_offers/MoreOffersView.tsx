import { getTextTransform, Title } from '../../design_kit'
import { FreightCepForm } from '../freight/FreightCepForm'
import { Panel } from '../shared/Panel'
import { useBrand } from '../store/pageHooks'
import { useProduct } from '../store/productHooks'
import { ProductSummaryHeader } from '../title/ProductSummaryHeader'
import { OfferList } from './OfferList'
import { useQuoteOffers } from './useQuoteOffers'

/** All offers of a SKU, each with its price, delivery and buy button. */
export function MoreOffersView({ productId, sku, hasFreight, isUsed }: MoreOffersViewProps) {
  const brand = useBrand()
  const product = useProduct(productId)
  const quotedCep = useQuoteOffers(productId, sku)
  return (
    <>
      <Panel>{product && <ProductSummaryHeader product={product} />}</Panel>
      <Panel>
        <Title size="sm">{getTextTransform(brand, 'Veja todas as lojas com esse produto')}</Title>
        <FreightCepForm key={quotedCep} productId={productId} hasFreight={hasFreight} quotedCep={quotedCep} />
      </Panel>
      <Panel>
        <OfferList productId={productId} sku={sku} isUsed={isUsed} />
      </Panel>
    </>
  )
}
type MoreOffersViewProps = {
  productId: string
  sku: string
  /** Whether the product's page already has a quote. */
  hasFreight?: boolean
  /** Whether used offers show first. */
  isUsed?: boolean
}
