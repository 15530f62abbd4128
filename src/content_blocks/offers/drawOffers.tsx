/*
 * Picks the look of the current brand for the loaded offers and returns null when there is nothing
 * to show. The check here is common to the brands; the components behind the looks make their own,
 * stricter ones.
 */
import type { ReactElement } from 'react'
import type { HomePage } from '../../content_engine'
import type { BrandKey } from '../../core/brand'
import { BrandManager } from '../../core/brand'
import { faded, spacing } from '../home/frames'
import type { HomeOffers } from './HomeOffers'
import { Offers } from './Offers'
import { PiloOffers } from './PiloOffers'
import { Wow } from './Wow'

type Look = (data: HomeOffers, page: HomePage) => ReactElement | null

const cards: Look = (data, { model, configs }) => <Offers data={data} configs={configs} item={model} />

/** The home's offers as each brand shows them. */
const looks: Record<BrandKey, Look> = {
  ovra: cards,
  teka: (data, { model }) => faded(<Wow brand="teka" data={data} tessikObject={model} style={spacing} />),
  pilo: (data, { model, configs }) =>
    faded(<PiloOffers data={data} configs={configs} item={model} style={spacing} />),
  vrun: cards,
}
export function drawOffers(data: HomeOffers | undefined, page: HomePage) {
  const { dailyOffer, hotOffers } = data ?? {}
  // One kind of content is enough to go on: a product of the day, cells of the day or hot cells.
  // End dates aren't looked at here; Offers does that while it is on screen.
  const isEmpty =
    !dailyOffer?.product && !dailyOffer?.productCells?.length && !hotOffers?.productCells?.length
  return data && !isEmpty ? looks[BrandManager.brand](data, page) : null
}
