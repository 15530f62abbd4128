/*
 * Shows the offer row with four sample products, from a bargain to one not yet launched. The
 * handler follows the spread, so it replaces any `onPress` of the sample, and its toast makes a
 * press visible.
 */
import { OfferProductRow } from '../../../src/store_offers'
import { showToast } from '../../../src/platform/toast'
import { bargain, coming, soldOut, unrated } from '../sampleCells'
import type { Specimens } from '../specimen'

const press = () => showToast('Produto')

export const specimens: Specimens = {
  'on offer, for subscribers': <OfferProductRow {...bargain} onPress={press} />,
  'without rating': <OfferProductRow {...unrated} onPress={press} />,
  'sold out': <OfferProductRow {...soldOut} onPress={press} />,
  'before its launch': <OfferProductRow {...coming} onPress={press} />,
}
