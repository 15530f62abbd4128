import { useEffect } from 'react'
import type { ViewStyle } from 'react-native'
import { Loading, Text, View } from '../../design_kit'
import type { FreightEntry } from '../store/entities/freightRecord'
import { fetchAddresses } from '../place/fetchAddresses'
import { savePostalCode } from '../place/postalCode'
import { useCep, useCookie, useFeature } from '../store/pageHooks'
import { usePageDispatch, usePageState } from '../store/usePageState'
import { DeliveryAddress } from './DeliveryAddress'
import { FreightCepForm } from './FreightCepForm'
import { quotedCep } from './fetchFreight'

/** Where to deliver: one of the customer's addresses, or a field for a postal code. */
export function FreightAddress({ productId, freight }: { productId: string; freight?: FreightEntry }) {
  const { results, error } = usePageState(({ session }) => session.customer.addresses)
  const isFromAddresses = useFeature('freightFromAddress') && !error && results.length > 0
  const customerId = useCookie('customer.id')
  useCepOfAddresses()
  if (freight?.isLoading)
    return (
      <View inline style={busy}>
        <Loading size="lg" />
        <Text>calculando frete e prazo</Text>
      </View>
    )
  return (
    <View style={box}>
      {isFromAddresses ? (
        <DeliveryAddress addresses={results} />
      ) : (
        <FreightCepForm key={customerId} productId={productId} quotedCep={quotedCep(freight)} />
      )}
    </View>
  )
}

/** Uses the customer's first address while no postal code is known. */
function useCepOfAddresses() {
  const dispatch = usePageDispatch()
  const cep = useCep()
  const customerId = useCookie('customer.id')
  const first = usePageState(({ session }) => session.customer.addresses.results[0]?.zipCode)
  useEffect(() => {
    if (customerId) void dispatch(fetchAddresses())
  }, [dispatch, customerId])
  useEffect(() => {
    if (!cep && first) void dispatch(savePostalCode(first, { isOfAddress: true }))
  }, [dispatch, cep, first])
}

const box: ViewStyle = { padding: 15 }
const busy: ViewStyle = { alignItems: 'center', justifyContent: 'center', gap: 10, padding: 15 }
