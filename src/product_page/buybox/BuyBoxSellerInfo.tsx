/*
 * Tells the shopper in centred lines who sells an offer and who delivers it. The offer's
 * qarvEntregas flag picks the wording: with it the brand is named as the deliverer, without it the
 * seller does both. The second wording can carry a note about imports, whose icon opens a modal
 * through the page's store.
 */
import type { ViewStyle } from 'react-native'
import type { BrandKey } from '../../core/brand'
import type { OfferRecord } from '../../offers'
import { Svg, Text, Touchable, View } from '../../design_kit'
import { useConfiguration } from '../store/pageHooks'
import { showModal } from '../store/page/modal'
import { useMainOffer } from '../store/productHooks'
import { usePageDispatch } from '../store/usePageState'
import { SellerName } from './SellerName'

/** Who sells an offer and who delivers it. */
export function BuyBoxSellerInfo({ offer, productId }: BuyBoxSellerInfoProps) {
  const { brandNick, brandName } = useConfiguration()
  const { isInternational } = useMainOffer(productId)
  // Comes after the hooks because React needs them called in the same order on every render, with
  // or without an offer.
  if (!offer) return null
  if (offer.qarvEntregas)
    return (
      <View style={centred}>
        <Text textAlign="center">
          vendido por <SellerName offer={offer} />
        </Text>
        <Text textAlign="center">
          e entregue por <Text strong>{brandName}</Text>
        </Text>
      </View>
    )
  // isInternational describes the product's main offer, not the offer passed in, and brands other
  // than ovra show no note even then.
  return (
    <View style={centred}>
      <Text textAlign="center">
        vendido e entregue por <SellerName offer={offer} />
      </Text>
      {isInternational && marksImports[brandNick] && <InternationalNote />}
    </View>
  )
}
type BuyBoxSellerInfoProps = { offer?: OfferRecord; productId: string }

/** Whether the brand marks products from abroad below their seller. */
const marksImports: Record<BrandKey, boolean> = { ovra: true, teka: false, pilo: false, vrun: false }

function InternationalNote() {
  const dispatch = usePageDispatch()
  return (
    <View inline style={note}>
      <Text>Produto Internacional</Text>
      <Touchable
        aria-label="Saiba mais sobre produtos internacionais"
        hitSlop={aroundIcon}
        onPress={() => dispatch(showModal('mundo'))}
      >
        <Svg image="icon-doubt" width={22} height={22} fill="#666" />
      </Touchable>
    </View>
  )
}

const centred: ViewStyle = { alignItems: 'center' }
const note: ViewStyle = { alignItems: 'center', gap: 5, marginTop: 5 }
/**
 * Adds 10 on each side, so the 22 by 22 icon reacts to touches over 42 by 42.
 */
const aroundIcon = { top: 10, bottom: 10, left: 10, right: 10 }
