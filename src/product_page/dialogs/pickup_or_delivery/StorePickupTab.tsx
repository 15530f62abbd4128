/*
 * Lists the stores of a sale and turns a press on one into a purchase. The sale brings both the
 * stores and the buy call, so the tab fetches nothing and keeps only the moment it was opened.
 * That moment goes down to each row, where pickupText makes the store's pickup line from it.
 * Without stores a warning takes the place of the list.
 */
import { useState } from 'react'
import type { ViewStyle } from 'react-native'
import { Alert, Svg, Text, Touchable, View } from '../../../design_kit'
import type { Store } from '../../core/sellers/storeRecord'
import { useFeature } from '../../store/pageHooks'
import { GreyNote } from '../shared/GreyNote'
import { StorePlace } from '../shared/StorePlace'
import { countText, pickupText } from './storeTexts'
import type { StoreSale } from './useStoreSale'
import { WhenText } from './WhenText'

/** The stores near the customer that hand the product over; a press on one buys it there. */
export function StorePickupTab({ sale: { stores, buy } }: { sale: StoreSale }) {
  const isScheduled = useFeature('pickupStoreScheduled')
  // Read once and kept in state, so that a later render doesn't move the time and all rows reckon
  // from the same moment.
  const [now] = useState(() => new Date())
  // This return has to stay below the hooks, which must run in the same order on each render.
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
      {stores.map((store) => (
        <StoreRow
          key={store.id}
          store={store}
          now={now}
          onPress={() =>
            buy(
              store.sellerStoreId,
              store.canPickUpInStoreScheduled ? 'PICK_UP_IN_STORE_SCHEDULED' : 'PICK_UP_IN_STORE',
            )
          }
        />
      ))}
    </View>
  )
}

function StoreRow({ store, now, onPress }: { store: Store; now: Date; onPress: () => void }) {
  // May come back empty, and then the row shows the place alone. Otherwise its fields are spread
  // into WhenText, with the hours passed on as "more".
  const pickup = pickupText(store, now)
  return (
    <Touchable accessibilityHint="Pressione aqui para comprar este produto." onPress={onPress} style={row}>
      <View style={about}>
        <StorePlace store={store} />
        {pickup && <WhenText {...pickup} more={pickup.hours} />}
      </View>
      <Svg image="icon-arrow" rotate={270} width={12} height={12} fill="#000" />
    </Touchable>
  )
}

const list: ViewStyle = { gap: 10 }
const row: ViewStyle = {
  flexDirection: 'row',
  alignItems: 'center',
  gap: 10,
  padding: 10,
  borderWidth: 1,
  borderColor: '#ccc',
}
const about: ViewStyle = { flex: 1, gap: 2 }
