/*
 * Presents the store offer on the product page in one of two forms. Beside online offers it has
 * side padding, a button that opens the choice of stores, and a separator; as the only offer it
 * shows just the title, the offer text and the gift line. The wording depends on the brand.
 */
import type { ViewStyle } from 'react-native'
import { Button, Separator, Text, View } from '../../../design_kit'
import { useBrand, useFeature } from '../../store/pageHooks'
import { showModal } from '../../store/page/modal'
import { useOffers, usePickUpStoreMainOffer } from '../../store/productHooks'
import { usePageDispatch } from '../../store/usePageState'
import { TodayTitle } from '../../shared/TodayTitle'
import { GiftLine } from './GiftLine'
import { StoreOfferText } from './StoreOfferText'
import { storeWords } from './storeWords'

/** The same-day offer of the chain's stores: beside the online offers, or with `isOnlyOffer` when there are none. */
export function PickupStoreBlock({ productId, isOnlyOffer = false }: PickupStoreBlockProps) {
  const words = storeWords[useBrand()]
  const dispatch = usePageDispatch()
  const isOn = useFeature('storesToPickUp')
  const isTitled = useFeature('showPickupStoreTitle')
  const hasOffers = useOffers(productId).length > 0
  const offer = usePickUpStoreMainOffer(productId)
  // The block can stand in two places without showing twice, because its form must fit the offers.
  // With online offers, isOnlyOffer = true equals hasOffers and gives null, while false goes on to
  // render; without online offers it is the other way round.
  if (!isOn || !offer || isOnlyOffer === hasOffers) return null
  return (
    <View style={[block, !isOnlyOffer && inset]}>
      {isTitled && <TodayTitle size="sm">{words.title}</TodayTitle>}
      <StoreOfferText offer={offer} isOnlyOffer={isOnlyOffer} />
      <GiftLine productId={productId} />
      {!isOnlyOffer && (
        <>
          <Button
            variant="decorative"
            value={
              <Text color="primary" strong>
                {words.button}
              </Text>
            }
            style={wide}
            onPress={() => dispatch(showModal('modal-pickup-store-b'))}
          />
          <Separator spacing={null} style={line} />
        </>
      )}
    </View>
  )
}
type PickupStoreBlockProps = { productId: string; isOnlyOffer?: boolean }

/**
 * Shared by both forms. The side padding is a style of its own because only the form beside online
 * offers adds it.
 */
const block: ViewStyle = { alignItems: 'center', gap: 10 }
const inset: ViewStyle = { paddingHorizontal: 15 }
const wide: ViewStyle = { width: '84%' }
const line: ViewStyle = { alignSelf: 'stretch', marginTop: 5 }
