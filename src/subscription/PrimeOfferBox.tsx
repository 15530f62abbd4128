import { View, type TextStyle, type ViewStyle } from 'react-native'
import { Text } from '../brand_views'
import { useOpener } from '../core/links'
import { NativeBridge } from '../core/shell'
import { Separator } from '../design_kit'
import { PrimeSeal } from './PrimeHeader'
import { canRenew, partsOffers, type PrimePartProps } from './subscriptionRules'
import { SubscriptionButton } from './SubscriptionButton'

/** Leads to the products with free delivery for subscribers, and to another year of the subscription. */
export function PrimeOfferBox(props: PrimePartProps & { buyPrimeText?: string }) {
  const { configs, subscription, buyPrimeText = 'continuar com o prime' } = props
  const open = useOpener()
  return (
    <>
      {partsOffers(subscription, configs) && <Separator spacing={null} />}
      <View style={box}>
        <PrimeSeal />
        <Text numberOfLines={2} style={text}>
          mais de 1 milhão de produtos com frete grátis!
        </Text>
        <View style={{ alignSelf: 'stretch' }}>
          {canRenew(subscription, configs) && (
            <SubscriptionButton filled text={buyPrimeText} onPress={() => open({ leave: buy })} />
          )}
          <SubscriptionButton
            text="veja ofertas"
            onPress={() => open({ deeplink: `${configs.brand}://navigation/${offers}` })}
          />
        </View>
      </View>
    </>
  )
}

/** A search for everything that the subscription delivers. */
const offers =
  'busca/?filtro=%5B%7B%22id%22%3A%22variation.delivery%22%2C%22value%22%3A%22prime%22%2C%22fixed%22%3Atrue%7D%5D&origem=quodra'

/** Puts a year's subscription into the cart. */
const buy = () =>
  NativeBridge.CartManager.addProductToCart({
    productId: '123064418',
    sku: '123064426',
    seller: '',
    cartLineProps: {},
    skipServiceSelling: true,
  })

const box: ViewStyle = { alignItems: 'center', padding: 20 }
const text: TextStyle = { marginTop: 12, fontSize: 18, lineHeight: 24, textAlign: 'center', color: '#333' }
