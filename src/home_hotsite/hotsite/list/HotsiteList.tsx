import { FlashList, type FlashListRef } from '@shopify/flash-list'
import { useEffect, useRef } from 'react'
import { BrandManager } from '../../../core/brand'
import { usePageTheme } from '../blocks/useBlockPage'
import { useHotsitePage, useHotsiteState } from '../state/HotsitePage'
import { canListProducts, loadMore } from '../state/loadMore'
import { setScroller } from '../state/setScroller'
import { listRows, type ListRow } from './listRows'
import { ListRowView } from './ListRowView'

/** All of a page in one list, which draws what is in sight and a little more. */
export function HotsiteList() {
  const page = useHotsitePage()
  const theme = usePageTheme()
  const list = useRef<FlashListRef<ListRow>>(null)
  const { rows, sticky, productsAt } = useRows()

  useEffect(
    () =>
      setScroller(page, () => {
        const scrolling = list.current?.scrollToIndex({ index: productsAt, animated: true })
        scrolling?.catch((info: unknown) =>
          globalThis.bugsnag?.notify(new Error('HotsiteScreen scrollTo fail'), { info }),
        )
      }),
    [page, productsAt],
  )

  return (
    <FlashList
      ref={list}
      testID="hotsite"
      data={rows}
      keyExtractor={({ key }) => key}
      getItemType={itemType}
      renderItem={drawRow}
      stickyHeaderIndices={sticky}
      onEndReached={() => loadMore(page)}
      onEndReachedThreshold={0.5}
      maintainVisibleContentPosition={{ disabled: true }}
      style={{ backgroundColor: theme ? darkGround() : undefined }}
    />
  )
}

function useRows() {
  const { configs } = useHotsitePage().props.screenProps
  const state = useHotsiteState((state) => ({
    hotsiteArray: state.hotsiteArray,
    productCells: state.productCells,
    subcategories: state.subcategories,
    storeInStoreName: state.storeInStoreName,
    isSellerPage: state.isSellerPage,
    productListExists: state.productListExists,
    emojiSearch: state.emojiSearch,
    paginationEnd: state.paginationEnd,
    lastProductsRequestTotal: state.lastProductsRequestTotal,
    hasDailyOffer: state.type === 'search' && BrandManager.isOvra && BrandManager.hasPlugin(dailyOffer),
    canListProducts: canListProducts(state, configs),
  }))
  return listRows(state)
}

/** A recycled row keeps its old state, so only products share their places. */
const itemType = ({ kind, key }: ListRow) => (kind === 'product' || kind === 'subcategory' ? kind : key)
const drawRow = ({ item }: { item: ListRow }) => <ListRowView row={item} />

const dailyOffer = 'KelmDailyOfferSearchContainer'
const darkGround = () => (BrandManager.isTeka ? BrandManager.colors.darkerGray : 'black')
