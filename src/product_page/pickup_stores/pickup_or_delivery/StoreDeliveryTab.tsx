import { useState } from 'react'
import type { ViewStyle } from 'react-native'
import { Alert, Button, Loading, Text, View } from '../../../design_kit'
import { isOutage } from '../../freight/freightMessages'
import { FreightMessage } from '../../freight/FreightMessage'
import { useFreight } from '../../freight/useFreight'
import type { Street } from '../../store/session/customer'
import { usePageState } from '../../store/usePageState'
import { GreyNote } from '../../shared/GreyNote'
import { deliveryText } from './storeTexts'
import type { StoreSale } from './useStoreSale'
import { WhenText } from './WhenText'

/** Same-day delivery from a store near the customer. */
export function StoreDeliveryTab({ sale, cep }: { sale: StoreSale; cep: string }) {
  const street = usePageState(({ session }) => session.customer.street)
  const [now] = useState(() => new Date())
  const { offer, deliveryPrice, deliveringStoreId, store, buy } = sale
  const quote = useFreight(offer)
  if (street.isLoading || quote?.isLoading) return <Loading size="lg" />
  if (!deliveryPrice && isOutage(quote?.message))
    return <FreightMessage offer={offer} message={quote?.message} />
  if (!deliveryPrice)
    return (
      <Alert variant="warning">
        Desculpe, este serviço não está disponível para o seu CEP. Que tal tentar outro CEP?
      </Alert>
    )
  const delivery = store && deliveryText(store, now)
  return (
    <View style={parts}>
      <GreyNote>
        Comprando até 3 horas antes do horário de fechamento da loja você recebe o produto no mesmo dia. Após
        este horário você recebe dia seguinte.
      </GreyNote>
      <Text strong>escolha o endereço de entrega:</Text>
      <View style={place}>
        <Text strong>Endereço de entrega</Text>
        <Text size="xs">{street.error ? `CEP: ${cep}` : placeText(street, cep)}</Text>
        {delivery && <WhenText {...delivery} more={` · frete ${deliveryPrice}`} />}
      </View>
      <Button
        variant="primary"
        value="comprar e receber hoje"
        textSize={14}
        onPress={() => buy(deliveringStoreId, 'EXPRESS')}
      />
    </View>
  )
}

function placeText({ address, neighborhood, city, state, cep }: Street, typed: string) {
  const town = [city, state].filter(Boolean).join(' - ')
  const place = [address, neighborhood, town].filter(Boolean).join(', ')
  return [place, `CEP: ${cep || typed}`].filter(Boolean).join(' - ')
}

const parts: ViewStyle = { gap: 12 }
const place: ViewStyle = { gap: 4, padding: 12, borderWidth: 1, borderColor: '#333' }
