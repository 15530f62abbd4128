/*
 * Renders a row that leads to the other offers of the buy box's SKU. moreOffers decides whether
 * there is a row, its words and its seal; a press dispatches the navigation with what the next
 * screen needs to start on the right tab.
 */
import type { ViewStyle } from 'react-native'
import type { BrandKey } from '../../core/brand'
import { View } from '../../design_kit'
import type { OfferRecord } from '../../offers'
import { useBrand } from '../store/pageHooks'
import { navigate } from '../store/navigation'
import { useMainOffer, useOffers, useShownProductId } from '../store/productHooks'
import { useFreight } from '../freight/useFreight'
import { usePageDispatch } from '../store/usePageState'
import { ArrowLinkRow } from '../shared/ArrowLinkRow'
import { PrimeSeal } from '../shared/PrimeSeal'
import { Sentence } from '../shared/Sentence'
import { useSettledPress } from '../shared/useSettledPress'
import { moreOffers } from './moreOffers'

/** Links to other sellers' offers of the same SKU, and to used ones. */
export function MoreOffersLink({ offer, productId, separator }: MoreOffersLinkProps) {
  const dispatch = usePageDispatch()
  const brand = useBrand()
  const offers = useOffers(productId)
  const id = useShownProductId(productId)
  const { offer: mainOffer } = useMainOffer(productId)
  // Tells the next screen whether the main offer already has a freight result; the view there
  // hands it to the postal code form.
  const hasFreight = useFreight(mainOffer) !== undefined
  const more = moreOffers({ offer, offers, brand })
  // This hook has to run on every render, before the early return below, so more can still be
  // undefined here and is read with an optional chain.
  const open = useSettledPress(() => {
    const sku = offer?._links?.sku?.id
    dispatch(navigate('parceiros', { sku, id, title: 'Mais Ofertas', hasFreight, isUsed: more?.isUsed }))
  })
  if (!more) return null
  return (
    <ArrowLinkRow separator={separator} onPress={open}>
      <View inline style={content}>
        <Sentence words={more.words} style={text} />
        {more.isPrime && <PrimeSeal {...seals[brand]} />}
      </View>
    </ArrowLinkRow>
  )
}
type MoreOffersLinkProps = { offer?: OfferRecord; productId: string; separator?: boolean }

const content: ViewStyle = { alignItems: 'center', gap: 8 }
const text: ViewStyle = { flexShrink: 1 }
const seal = { width: 50, height: 20 }
/**
 * The record type demands an entry for each brand, even for one such as vrun that gets no link
 * from moreOffers.
 */
const seals: Record<BrandKey, typeof seal> = {
  ovra: seal,
  teka: { width: 70, height: 16 },
  pilo: seal,
  vrun: seal,
}
