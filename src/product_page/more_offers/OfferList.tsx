/*
 * Lists the offers of one SKU as rows, after listedOffers has filtered, split and sorted the
 * product's offers.
 */
import { Tab, Table, Tabs } from '../../design_kit'
import type { OfferRecord } from '../../offers'
import { useConfiguration } from '../store/pageHooks'
import { useOffers } from '../store/productHooks'
import { listedOffers } from './listedOffers'
import { OfferRow } from './OfferRow'

/** All offers of a SKU. New and used ones have a tab each if there are both. */
export function OfferList({ productId, sku, isUsed }: OfferListProps) {
  const { fresh, used } = listedOffers(useOffers(productId), sku, useConfiguration())
  // With one kind only, its table shows without tabs and isUsed has no effect. If both are empty,
  // the used list is passed on and the table has no rows.
  if (!fresh.length || !used.length)
    return <OfferTable offers={fresh.length ? fresh : used} productId={productId} />
  // Page 1 is the used tab, so the order of the tabs must match these indexes.
  return (
    <Tabs variant="inline" initialPage={isUsed ? 1 : 0}>
      <Tab heading={`novos (${fresh.length})`}>
        <OfferTable offers={fresh} productId={productId} />
      </Tab>
      <Tab heading={`usados (${used.length})`}>
        <OfferTable offers={used} productId={productId} />
      </Tab>
    </Tabs>
  )
}
type OfferListProps = {
  productId: string
  sku: string
  /** Whether used offers show first. */
  isUsed?: boolean
}

const OfferTable = ({ offers, productId }: { offers: readonly OfferRecord[]; productId: string }) => (
  <Table variant="striped">
    {offers.map((offer) => (
      <OfferRow key={offer.id} offer={offer} productId={productId} />
    ))}
  </Table>
)
