/*
 * Loads the answer for the choice among baskets and shows one of three things: the list, a page
 * that offers a retry, or a placeholder. `mapBasketSelection` turns the answer and the window's
 * width into props, which the list hands on to the section for home delivery and the one for
 * stores. Pulling the list down and the retry both run the same `refetch`.
 */
import { ScrollView, useWindowDimensions, View } from 'react-native'
import { GestureHandlerRootView } from 'react-native-gesture-handler'
import { PullToRefresh, ShimmerLine } from '../../../design_kit'
import { useGlobalFetching } from '../../session/useBffAction'
import { useBffScreen } from '../../session/useBffScreen'
import { BFF_SCREENS, QUERY_STATUS } from '../../bff/vocabulary'
import { getLocale } from '../../texts/getLocale'
import { ConnectionFailurePage } from '../../views/ConnectionFailurePage'
import { RefetchingBar } from '../../views/RefetchingBar'
import { BasketSectionTitle } from './BasketSectionTitle'
import { mapBasketSelection, type BasketSelectionViewModel } from './mapBasketSelection'
import { OnlineBasketSection } from './OnlineBasketSection'
import { StoreBasketsSection } from './StoreBasketsSection'

/** The customer's baskets: one for home delivery, and one for each store. */
export function BasketSelectionScreen() {
  // Read through the hook, so that the number of thumbnails is worked out again when the window
  // changes its width.
  const { width } = useWindowDimensions()
  // An answer without components counts as a failure with this option, so the customer gets a
  // retry instead of an empty list.
  const { data, status, refetch } = useBffScreen(BFF_SCREENS.BASKET_SELECTION, {
    dontAllowEmptyComponents: true,
  })
  const refresh = () => void refetch()
  return (
    <GestureHandlerRootView style={{ flex: 1, backgroundColor: '#f1f1f1' }}>
      {status === QUERY_STATUS.SUCCESS ? (
        <BasketSelectionList {...mapBasketSelection(data, width)} onRefresh={refresh} />
      ) : status === QUERY_STATUS.ERROR ? (
        <ConnectionFailurePage tryAgain={refresh} />
      ) : (
        <BasketSelectionPlaceholder />
      )}
    </GestureHandlerRootView>
  )
}

function BasketSelectionList({ onRefresh, ...baskets }: ListProps) {
  const { maxProductNumber, onlineBasket, o2oBasketList } = baskets
  // `refreshing` stays false, because `RefetchingBar` shows the progress of a reload. It does so
  // for reloads that the customer did not ask for, too.
  return (
    <View style={{ flex: 1 }}>
      {useGlobalFetching().query && <RefetchingBar />}
      <ScrollView
        showsVerticalScrollIndicator={false}
        contentContainerStyle={{ padding: 10 }}
        refreshControl={<PullToRefresh refreshing={false} onRefresh={onRefresh} />}
      >
        <OnlineBasketSection basket={onlineBasket} maxProductNumber={maxProductNumber} />
        <StoreBasketsSection {...o2oBasketList} maxProductNumber={maxProductNumber} />
      </ScrollView>
    </View>
  )
}
type ListProps = BasketSelectionViewModel & { onRefresh: () => void }

/**
 * Has the same two titles as the loaded list, so that they do not change when the baskets arrive.
 */
function BasketSelectionPlaceholder() {
  const { onlineBasketTitle, o2oBasketTitle } = getLocale().basketSelection
  return (
    <View style={{ padding: 10 }}>
      {[onlineBasketTitle, o2oBasketTitle].map((title) => (
        <View key={title}>
          <BasketSectionTitle title={title} />
          {[0, 1, 2].map((line) => (
            <ShimmerLine key={line} blocks={[70]} style={{ marginBottom: 16 }} />
          ))}
        </View>
      ))}
    </View>
  )
}
