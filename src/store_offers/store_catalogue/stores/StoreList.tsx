import { useEffect, useEffectEvent, type ReactNode } from 'react'
import { View, type ViewStyle } from 'react-native'
import { ListFoot, LoadingSpinner } from '../../../brand_views'
import { BrandManager } from '../../../core/brand'
import { inTime } from '../../../core/timing'
import { LongList } from '../../../design_kit'
import { margin, pageColor } from '../parts/looks'
import { OperationTimeWarning } from '../parts/OperationTimeWarning'
import { SectionHeader } from '../parts/SectionHeader'
import { StoreCard } from '../parts/StoreCard'
import { StoreConnectionError } from '../parts/StoreConnectionError'
import { useCataloguePages } from '../parts/useCataloguePages'
import { useCatalogue, useKelmStore } from '../state/KelmStore'
import type { NearbyStore, StoreCategory } from '../state/records'
import { getStores, updateLastViewedStores } from '../state/stores'
import { chooseStore } from './chooseStore'
import { LastViewedStores } from './LastViewedStores'
import { StoreCategories } from './StoreCategories'
import { changePlace, StoreLocationCover } from './StoreLocationCover'

/** The stores near the chosen place that offer the chosen way, delivery or pick-up. */
export function StoreList({ category, otherPlaceText, typeControl, onFound }: StoreListProps) {
  const store = useKelmStore()
  const location = useCatalogue((state) => state.selectedSourceLocation)
  const type = useCatalogue((state) => state.selectedStoreType)
  const selectedId = useCatalogue(({ selectedStore }) => selectedStore?.id)
  const { items, status, rest, loadMore, retry, first } = useCataloguePages(
    async (part) => {
      // The stores viewed last stand above the others, so they are loaded with the first page.
      const viewed = part.offset ? undefined : inTime(updateLastViewedStores(store), undefined)
      const [answer] = await Promise.all([getStores(store, { ...part, category: category?.id }), viewed])
      return answer
    },
    ({ stores }) => stores,
    `${JSON.stringify(location)} ${type.id}`,
  )
  const tellFound = useEffectEvent((stores: NearbyStore[]) => onFound(stores))
  useEffect(() => {
    if (first?.stores) tellFound(first.stores)
  }, [first])

  const { isEmpty, title, message } = first?.error ?? {}
  const isLoading = status === 'loading'
  return (
    <LongList
      data={items}
      keyExtractor={({ id }, index) => `${id} ${index}`}
      renderItem={({ item }) => (
        <StoreCard
          store={item}
          selected={item.id === selectedId}
          onPress={(chosen) => chooseStore(store, chosen)}
          style={card}
        />
      )}
      extraData={selectedId}
      ListHeaderComponent={
        <View style={{ paddingBottom: margin }}>
          <StoreLocationCover categoryName={category?.name} location={location?.text} />
          <OperationTimeWarning style={{ margin, marginBottom: 0 }} />
          {typeControl}
          <LastViewedStores found={items} />
          {!category && first?.categories && <StoreCategories categories={first.categories} />}
          {first?.stores && (
            <SectionHeader title={`${category?.name ?? 'lojas'} perto de você`} style={{ marginBottom: 0 }} />
          )}
        </View>
      }
      ListFooterComponent={
        <>
          {isLoading && (
            <View style={{ height: 160 }}>
              <LoadingSpinner color={BrandManager.colors.primary} />
            </View>
          )}
          {!isLoading && first?.error && !items.length && (
            <StoreConnectionError
              title={title}
              message={message}
              retryText={isEmpty ? otherPlaceText : 'recarregar'}
              onRetry={isEmpty ? () => changePlace(store.navigation) : retry}
            />
          )}
          {items.length > 0 && <ListFoot rest={rest} onRetry={retry} />}
        </>
      }
      onEndReached={loadMore}
      onEndReachedThreshold={0.5}
      style={{ backgroundColor: pageColor }}
    />
  )
}
type StoreListProps = {
  /** Of which kind the stores are; all kinds unless given. */
  category?: StoreCategory
  /** The text of the button that leads to another place, where there are no stores. */
  otherPlaceText: string
  typeControl?: ReactNode
  /** Called with the stores of the first page. */
  onFound: (stores: NearbyStore[]) => void
}

const card: ViewStyle = { marginHorizontal: margin, marginBottom: margin }
