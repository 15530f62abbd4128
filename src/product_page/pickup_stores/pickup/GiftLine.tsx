/*
 * Shows a line about the gift that comes with same-day pickup, and opens the gift dialog on a tap.
 * The product's tags and the page's configuration together decide whether it appears and with
 * which picture.
 */
import type { ViewStyle } from 'react-native'
import { Image, Svg, Text, Touchable, View } from '../../../design_kit'
import { useConfiguration } from '../../store/pageHooks'
import { showModal } from '../../store/page/modal'
import { useProduct } from '../../store/productHooks'
import { usePageDispatch } from '../../store/usePageState'
import { giftOf, isGift, isGiftEnabled } from '../guides/gifts'

/** The gift for customers who pick the product up in a store today. */
export function GiftLine({ productId }: { productId: string }) {
  const configuration = useConfiguration()
  const dispatch = usePageDispatch()
  const tags = useProduct(productId)?.tags ?? []
  // Both tests must pass: the feature has to be on, and at least one tag has to stand for a gift.
  if (!isGiftEnabled(configuration) || !isGift(configuration, tags)) return null
  // The picture is optional. A matching tag without one still shows the text and the help icon.
  const image = giftOf(configuration, tags)?.image
  return (
    <Touchable onPress={() => dispatch(showModal('modal-gift'))}>
      <View inline style={line}>
        {image && <Image src={image} width={40} height={40} />}
        <Text>
          <Text strong>Ganhe um slime</Text> comprando{'\n'}com o pegue na loja hoje{' '}
        </Text>
        <Svg image="icon-attendance-doubt" width={16} height={16} fill="#666" />
      </View>
    </Touchable>
  )
}

const line: ViewStyle = { alignItems: 'center', gap: 8 }
