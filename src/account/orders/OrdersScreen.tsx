import { Fragment } from 'react'
import { View, type ViewStyle } from 'react-native'
import { useDispatch } from 'react-redux'
import { ListFoot } from '../../brand_views'
import { restOf } from '../../core/loading'
import { LongList } from '../../design_kit'
import { OrderCard } from '../order_card/OrderCard'
import { withKeys, type OrderEntry } from '../order_card/OrderEntry'
import { SimpleOrderCard } from '../order_card/SimpleOrderCard'
import { useCardStates } from '../order_card/useCardStates'
import { AccountMessageView } from '../views/AccountMessageView'
import { AccountSpinner } from '../views/AccountSpinner'
import { ContentCard } from './ContentCard'
import { EmptyOrders } from './EmptyOrders'
import { GroceryCard } from './GroceryCard'
import { clearTessik } from './orderActions'
import { OrderSearchBar } from './OrderSearchBar'
import { SearchedFor } from './SearchedFor'
import { useOrders } from './useOrders'

/** The customer's orders, a card for each delivery. */
export function OrdersScreen() {
  const { state, search, find, loadMore, retry } = useOrders()
  const cards = useCardStates()
  const dispatch = useDispatch()
  const clearSearch = () => find()
  if (state.isLoadingFailed) return <AccountMessageView onPressButton={() => void retry()} />
  if (state.isLoading) return <AccountSpinner />
  if (state.isEmpty)
    return <EmptyOrders texts={state.emptyOrders} onPress={search ? clearSearch : undefined} />

  const entries = state.orders?.data ?? []
  const drawEntry = (entry: OrderEntry, key: string) => {
    if (entry.simpleCard) return <SimpleOrderCard card={entry.simpleCard} />
    if (entry.id === 'TESSIK')
      return (
        <ContentCard
          content={entry.content}
          onClose={() => dispatch(clearTessik(entries.filter((other) => other !== entry)))}
        />
      )
    if (entry.id === 'FENNU') return <GroceryCard {...entry} />
    return (
      <OrderCard
        order={entry}
        state={cards.states.get(key)}
        onChange={(change) => cards.change(key, change)}
      />
    )
  }
  return (
    <View style={page}>
      <LongList
        testID="orders"
        data={withKeys(entries)}
        extraData={cards.states}
        keyExtractor={({ key }) => key}
        getItemType={({ entry }) =>
          entry.simpleCard ? 'SIMPLE' : entry.content || entry.url ? entry.id : 'ORDER'
        }
        // Without its own key, a recycled row would ignore presses while another order's action is pending.
        renderItem={({ item }) => <Fragment key={item.key}>{drawEntry(item.entry, item.key)}</Fragment>}
        ListHeaderComponent={
          search ? (
            <SearchedFor text={search} onClear={clearSearch} />
          ) : (
            <OrderSearchBar placeholder={state.searchBarPlaceholder} loadFilter={find} />
          )
        }
        ListFooterComponent={
          <ListFoot rest={restOf(state.hasMoreItems, state.isMoreFailed)} onRetry={() => loadMore(true)} />
        }
        contentContainerStyle={foot}
        onEndReached={() => loadMore()}
        onEndReachedThreshold={0.2}
        keyboardShouldPersistTaps="handled"
      />
    </View>
  )
}

const page: ViewStyle = { flex: 1, backgroundColor: '#ededed' }
const foot: ViewStyle = { paddingBottom: 24 }
