import { useState } from 'react'
import type { ViewStyle } from 'react-native'
import { Alert, Text, View } from '../../../design_kit'
import { useFeature } from '../../store/pageHooks'
import { countText } from '../../shared/countText'
import { GreyNote } from '../../shared/GreyNote'
import { StoreRow } from '../StoreRow'
import { pickupText } from './storeTexts'
import type { StoreSale } from './useStoreSale'
import { WhenText } from './WhenText'

/** The stores near the customer with pickup. A tap on one buys the product there. */
export function StorePickupTab({ sale: { stores, buy } }: { sale: StoreSale }) {
  const isScheduled = useFeature('pickupStoreScheduled')
  const [now] = useState(() => new Date())
  if (!stores.length)
    return (
      <Alert variant="warning">
        A loja mais próxima de você não possui estoque deste produto. Que tal tentar outro CEP?
      </Alert>
    )
  return (
    <View style={list}>
      <GreyNote>
        {isScheduled
          ? 'Você retira o produto na loja no dia e horário que for mais cômodo pra você.'
          : 'Comprando até 2 horas antes do horário de fechamento da loja você pega o produto no mesmo dia.'}
      </GreyNote>
      <Text size="xs" strong>
        {countText(stores.length)}
      </Text>
      {stores.map((store) => {
        const pickup = pickupText(store, now)
        const way = store.canPickUpInStoreScheduled ? 'PICK_UP_IN_STORE_SCHEDULED' : 'PICK_UP_IN_STORE'
        return (
          <StoreRow key={store.id} store={store} onPress={() => buy(store.sellerStoreId, way)}>
            {pickup && <WhenText {...pickup} more={pickup.hours} />}
          </StoreRow>
        )
      })}
    </View>
  )
}

const list: ViewStyle = { gap: 10 }
