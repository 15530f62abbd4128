/*
 * Draws a card with the brand's guarantee, preceded by a notice about imports when the main offer
 * is international. The wording and the icon come from the guarantees table, looked up by the
 * configured brand. Several conditions hide the card altogether, and both notices share one row
 * layout of icon and text.
 */
import type { ReactNode } from 'react'
import type { ViewStyle } from 'react-native'
import { Card, Link, Separator, Svg, Text, View, type SvgProps } from '../../design_kit'
import { isPickupStoreSeller, isSellerQarv } from '../../offers'
import { useConfiguration, useFeature } from '../store/pageHooks'
import { showModal } from '../store/page/modal'
import { useMainOffer, useIsKelmStoreBuybox } from '../store/productHooks'
import { usePageDispatch } from '../store/usePageState'
import { Sentence } from '../shared/Sentence'
import { guarantees } from './guarantees'

/** Explains the brand's guarantee for what partners sell, and how a purchase from abroad works. */
export function SellerDisclaimer({ productId }: { productId: string }) {
  const configuration = useConfiguration()
  const isOn = useFeature('disclaimer')
  const isOfStoreChain = useIsKelmStoreBuybox(productId)
  const { offer, isInternational } = useMainOffer(productId)
  const guarantee = guarantees[configuration.brandNick]
  const sale = { configuration, seller: offer?._embedded?.seller }
  // For vrun, isForAll is true, so isOwn stays false and the guarantee also shows on the group's
  // own products. For the other three brands isOwn follows the seller.
  const isOwn = !guarantee.isForAll && isSellerQarv(sale)
  // Stands below the hooks, which React must see in the same order on every render.
  if (!offer || !isOn || isOfStoreChain || isOwn || isPickupStoreSeller(sale)) return null
  return (
    <Card variant="primary">
      {isInternational && (
        <>
          <Notice icon={{ image: 'icon-airplane', fill: '#666' }}>
            <ImportNotice />
          </Notice>
          <Separator />
        </>
      )}
      <Notice icon={guarantee.icon}>
        {guarantee.lines.map((words, place) => (
          <Sentence key={place} words={words} />
        ))}
      </Notice>
    </Card>
  )
}

function ImportNotice() {
  const dispatch = usePageDispatch()
  return (
    <>
      <Text>Rapidez e segurança na hora de importar.</Text>
      <Link onPress={() => dispatch(showModal('modal-internacional-purchase'))}>Entenda as regras.</Link>
    </>
  )
}

const Notice = ({ icon, children }: { icon: SvgProps; children: ReactNode }) => (
  <View inline style={row}>
    <Svg {...icon} width={30} height={32} />
    <View style={text}>{children}</View>
  </View>
)

const row: ViewStyle = { alignItems: 'center', gap: 20, paddingHorizontal: 5 }
/**
 * flex: 1 gives the text the width left beside the icon, so long sentences wrap inside the card.
 */
const text: ViewStyle = { flex: 1, gap: 4 }
