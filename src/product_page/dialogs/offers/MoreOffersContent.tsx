/*
 * Lists the offers of one SKU below the product's summary and a postal code form. `listedOffers`
 * splits the store's offers into new and used, and each group that has any gets a table. Tabs
 * appear only when both groups do, since a single tab would offer no choice.
 */
import { getTextTransform, Tab, Tabs, Title } from '../../../design_kit'
import { FreightCepForm } from '../../sections/freight/FreightCepForm'
import { Panel } from '../../sections/shared/Panel'
import { useBrand, useConfiguration } from '../../store/pageHooks'
import { useOffers, useProduct } from '../../store/productHooks'
import { ProductSummaryHeader } from '../shared/ProductSummaryHeader'
import { listedOffers } from './listedOffers'
import { OfferTable } from './OfferTable'
import { useQuoteOffers } from './useQuoteOffers'

/** All that is offered of a SKU, new and used, each with its price, delivery and buy button. */
export function MoreOffersContent({ productId, sku, hasFreight }: MoreOffersContentProps) {
  const brand = useBrand()
  const configuration = useConfiguration()
  // The product may not be in the store yet; its panel then stays empty while the rest is drawn.
  const product = useProduct(productId)
  const { fresh, used } = listedOffers(useOffers(productId), sku, configuration)
  // Called for its effect alone, as nothing here uses a result.
  useQuoteOffers(productId, sku)
  // An empty group gives false instead of a table. With 3 new offers and no used ones, the new
  // table stands alone without tabs; with neither, the panel is empty.
  const freshTable = fresh.length > 0 && <OfferTable offers={fresh} productId={productId} />
  const usedTable = used.length > 0 && <OfferTable offers={used} productId={productId} />
  return (
    <>
      <Panel>{product && <ProductSummaryHeader product={product} />}</Panel>
      <Panel>
        <Title size="sm">{getTextTransform(brand, 'Veja todas as lojas com esse produto')}</Title>
        <FreightCepForm productId={productId} hasFreight={hasFreight} />
      </Panel>
      <Panel>
        {freshTable && usedTable ? (
          <Tabs variant="inline">
            <Tab heading={`novos (${fresh.length})`}>{freshTable}</Tab>
            <Tab heading={`usados (${used.length})`}>{usedTable}</Tab>
          </Tabs>
        ) : (
          freshTable || usedTable
        )}
      </Panel>
    </>
  )
}
type MoreOffersContentProps = {
  productId: string
  sku: string
  /** Whether the delivery has been quoted on the product's page. */
  hasFreight?: boolean
}
