import { useEffect, useEffectEvent, useRef, useState } from 'react'
import { BrandManager, type BrandKey } from '../../../core/brand'
import { LongList, type LongListRef } from '../../../design_kit'
import { hasAggregation } from '../../../listing'
import { usePageTheme } from '../blocks/useBlockPage'
import { useHotsitePage, useHotsiteState } from '../state/HotsitePageContext'
import { loadMore } from '../state/loadMore'
import { setScroller } from '../state/setScroller'
import { keepRows } from './keepRows'
import { listRows, type ListRow } from './listRows'
import { dailyOffer, ListRowView } from './ListRowView'

/** All of a page in one list, which draws what is in sight and a little more. */
export function HotsiteList() {
  const page = useHotsitePage()
  const theme = usePageTheme()
  const list = useRef<LongListRef<ListRow>>(null)
  const isLoading = useHotsiteState((state) => state.loading)
  const { rows, sticky, productsAt } = useRows()

  const placeOfProducts = () => ({
    start: list.current?.getLayout(productsAt)?.y ?? Infinity,
    now: list.current?.getAbsoluteLastScrollOffset() ?? 0,
  })
  // The service asks for this some seconds after a filter was applied: whoever reads the products by then isn't scrolled
  // back.
  const showProducts = useEffectEvent(() => {
    const { start, now } = placeOfProducts()
    if (now >= start) return
    const scrolling = list.current?.scrollToIndex({ index: productsAt, animated: true })
    scrolling?.catch((info: unknown) =>
      globalThis.bugsnag?.notify(new Error('HotsiteScreen scrollTo fail'), { info }),
    )
  })
  useEffect(() => setScroller(page, () => showProducts()), [page])

  // A new listing starts at its top, also for customers who were further down in the one before.
  const backToStart = useEffectEvent(() => {
    const { start, now } = placeOfProducts()
    if (now > start) list.current?.scrollToOffset({ offset: start, animated: false })
  })
  useEffect(() => (isLoading ? () => backToStart() : undefined), [isLoading])

  return (
    <LongList
      ref={list}
      testID="hotsite"
      data={rows}
      keyExtractor={({ key }) => key}
      getItemType={itemType}
      renderItem={drawRow}
      stickyHeaderIndices={sticky}
      onEndReached={() => loadMore(page)}
      onEndReachedThreshold={0.5}
      style={{ backgroundColor: theme ? darkGround() : undefined }}
    />
  )
}

/** The rows of the page. While it loads anew, those before stay. */
function useRows() {
  const state = useHotsiteState((state) => ({
    loading: state.loading,
    loadingFirstProductCells: state.loadingFirstProductCells,
    hotsiteArray: state.hotsiteArray,
    productCells: state.productCells,
    subcategories: state.subcategories,
    storeInStoreName: state.storeInStoreName,
    isSellerPage: state.isSellerPage,
    productListExists: state.productListExists,
    emojiSearch: state.emojiSearch,
    paginationEnd: state.paginationEnd,
    lastProductsRequestTotal: state.lastProductsRequestTotal,
    hasDailyOffer: state.type === 'search' && BrandManager.hasPlugin(dailyOffer),
    canShowProductList: state.canShowProductList,
    isNarrowed: Boolean(state.lastFilteredProductsRequestEndpoint || hasAggregation(state.slugResult)),
  }))
  const [drawn, setDrawn] = useState(() => ({ state, ...listRows(state) }))
  if (drawn.state !== state && !state.loading) {
    const { rows, ...places } = listRows(state)
    setDrawn({ state, ...places, rows: keepRows(drawn.rows, rows) })
  }
  return drawn
}

/** Recycled rows keep their old state, so only products and subcategories are recycled for each other. */
const itemType = ({ kind, key }: ListRow) => (kind === 'product' || kind === 'subcategory' ? kind : key)
const drawRow = ({ item, target }: { item: ListRow; target: string }) => (
  <ListRowView row={item} isStuck={target === 'StickyHeader'} />
)

const isGrey: Record<BrandKey, boolean> = { ovra: false, teka: true, pilo: false, vrun: false }
/** Of a page with a dark theme. */
const darkGround = () => (isGrey[BrandManager.brand] ? BrandManager.colors.darkerGray : 'black')
