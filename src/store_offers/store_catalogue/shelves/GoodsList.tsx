import { useEffect, useEffectEvent, useRef, useState, type ReactElement } from 'react'
import { View, type TextStyle } from 'react-native'
import { ListFoot, LoadingSpinner, Text } from '../../../brand_views'
import { BrandManager } from '../../../core/brand'
import { gate } from '../../../core/timing'
import { LongList, type LongListRef } from '../../../design_kit'
import { BasketFoot } from '../basket/BasketFoot'
import { margin, pageColor } from '../parts/looks'
import { StoreConnectionError } from '../parts/StoreConnectionError'
import { ProductInfoModal } from '../product_info/ProductInfoModal'
import { useKelmStore } from '../state/KelmStore'
import type { StoreProduct } from '../state/records'
import { TrackingService } from '../tracking'
import { goodsRows, keyOfRow, type GoodsRow } from './goodsRows'
import { SearchBox } from './SearchBox'
import { ShelfRow } from './ShelfRow'
import { StoreProductCell } from './StoreProductCell'
import { useGoods } from './useGoods'

/** What a store sells, to search and to put into the basket. Needs a `key` for each store. */
export function GoodsList(props: GoodsListProps) {
  const { shelf, title = 'produtos da loja', cover, otherStoreText, onGallery, tellsMinimum } = props
  const { navigation } = useKelmStore()
  const { items: products, status, rest, loadMore, retry, whole, error, term, search } = useGoods(shelf)
  const [info, setInfo] = useState<{ productId?: string; isOpen: boolean }>({ isOpen: false })
  const [mayShowInfo] = useState(() => gate(300))
  const isLoading = status === 'loading'
  const isKnown = whole || shelf
  const rows =
    isKnown || error
      ? goodsRows({ shelves: whole?.shelves, products, status, error, isSearch: Boolean(term) })
      : []

  const list = useRef<LongListRef<GoodsRow>>(null)
  /** Scrolls to the search field, so that the results show below it. */
  const showFound = useEffectEvent(() => {
    const index = rows.findIndex(({ type }) => type === 'search')
    if (term) void list.current?.scrollToIndex({ index, animated: true })
  })
  useEffect(() => (isLoading ? () => showFound() : undefined), [isLoading])

  function showProductInfo(product: StoreProduct) {
    if (!mayShowInfo()) return
    setInfo({ productId: product.id, isOpen: true })
    TrackingService.logKelmStoreProductInfoScreen(product)
  }
  function chooseOtherStore() {
    navigation.navigate('SelectStoreScreen')
    TrackingService.logKelmStoreAction('ChangeStorePress')
  }
  function renderRow({ item: row }: { item: GoodsRow }) {
    switch (row.type) {
      case 'shelf':
        return <ShelfRow shelf={row.shelf} position={row.position} showProductInfo={showProductInfo} />
      case 'search':
        return <SearchBox title={title} term={term} onSearch={search} />
      case 'product':
        return (
          <StoreProductCell
            product={row.product}
            onGallery={onGallery}
            showProductInfo={showProductInfo}
            style={{ marginHorizontal: margin, marginBottom: margin }}
          />
        )
      case 'nothing':
        return <Text style={nothing}>Nenhum resultado encontrado</Text>
      case 'failure':
        return (
          <StoreConnectionError
            title={row.error.title}
            message={row.error.message}
            retryText={row.error.isEmpty ? otherStoreText : 'recarregar'}
            onRetry={row.error.isEmpty ? chooseOtherStore : retry}
          />
        )
    }
  }
  return (
    <View style={{ flex: 1, backgroundColor: pageColor }}>
      <LongList
        ref={list}
        data={rows}
        keyExtractor={keyOfRow}
        getItemType={({ type }) => type}
        renderItem={renderRow}
        keyboardShouldPersistTaps="handled"
        ListHeaderComponent={cover}
        ListFooterComponent={
          isLoading ? (
            <View style={{ height: 160 }}>
              <LoadingSpinner color={BrandManager.colors.primary} />
            </View>
          ) : products.length ? (
            <ListFoot rest={rest} onRetry={retry} />
          ) : null
        }
        onEndReached={loadMore}
        onEndReachedThreshold={0.5}
      />
      <BasketFoot tellsMinimum={tellsMinimum} />
      <ProductInfoModal
        visible={info.isOpen}
        productId={info.productId}
        onPressClose={() => setInfo({ ...info, isOpen: false })}
      />
    </View>
  )
}
type GoodsListProps = {
  /** One shelf alone. */
  shelf?: { isShelf: true; tag?: string }
  title?: string
  cover?: ReactElement
  /** The text of the button that leads to another store, where this one has nothing. */
  otherStoreText: string
  onGallery?: boolean
  /** Whether a basket below the store's minimum opens a notice. */
  tellsMinimum?: boolean
}

const nothing: TextStyle = { margin: 24, fontSize: 14, textAlign: 'center', color: '#666' }
