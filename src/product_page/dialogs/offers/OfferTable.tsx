/*
 * Draws one row for each offer in the given order, keyed by `id`, which must therefore be unique
 * in the list.
 */
import { Table } from '../../../design_kit'
import type { OfferRecord } from '../../../offers'
import { OfferRow } from './OfferRow'

export const OfferTable = ({ offers, productId }: OfferTableProps) => (
  <Table variant="striped">
    {offers.map((offer) => (
      <OfferRow key={offer.id} offer={offer} productId={productId} />
    ))}
  </Table>
)
type OfferTableProps = { offers: readonly OfferRecord[]; productId: string }
