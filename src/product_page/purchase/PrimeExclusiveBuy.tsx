import { useState } from 'react'
import type { ViewStyle } from 'react-native'
import { Button, Link, Text, View } from '../../design_kit'
import { cartRecord, type OfferRecord } from '../../offers'
import { useBrand } from '../store/pageHooks'
import { usePage, useProduct } from '../store/productHooks'
import { useAddToCart } from '../shared/useAddToCart'
import { useAsCustomer } from '../customer/useAsCustomer'

/** Replaces the buy button for customers without a subscription, on products for subscribers only. */
export function PrimeExclusiveBuy({ offer, productId }: { offer?: OfferRecord; productId: string }) {
  const { act } = useAsCustomer('prime')
  const addToCart = useAddToCart()
  const brand = useBrand()
  const isExclusivePrime = useProduct(productId)?.exclusivePrime
  const page = usePage(productId)
  const [hasNone, setNone] = useState(false)
  function subscribe() {
    const token = { buyboxToken: page?.buyboxToken }
    if (offer) addToCart(cartRecord(productId, offer, token, { isExclusivePrime }))
  }
  return (
    <View style={area}>
      <Text textAlign="center">
        produto exclusivo para clientes prime! <Link href={`${brand}://navigation/prime`}>saiba mais</Link>
      </Text>
      <Button variant="prime" value="Seja Dorer" fullWidth disabled={!offer} onPress={subscribe} />
      {/* After the login, subscribers see the usual buy button instead. */}
      <Link onPress={() => void act(({ isLoggedIn }) => setNone(isLoggedIn))}>já sou cliente prime</Link>
      {hasNone && (
        <Text size="xs" textAlign="center" accessibilityLiveRegion="polite">
          Esta conta ainda não tem a assinatura prime.
        </Text>
      )}
    </View>
  )
}

const area: ViewStyle = { alignItems: 'center', alignSelf: 'center', width: '84%', gap: 10 }
