import {
  FlashList,
  useFlashListContext,
  type FlashListProps,
  type FlashListRef,
  type ListRenderItemInfo,
} from '@shopify/flash-list'
import { useState, type ReactNode, type Ref } from 'react'
import { View, type ViewProps } from 'react-native'
import { createEmitter } from '../../core/events'
import { BlockBoundary } from '../../core/failures'
import { PullToRefresh } from './PullToRefresh'
import { Scrolling } from './scrolling'

/**
 * A virtualised list. When rows arrive it keeps its scroll offset: keeping the first visible row in place instead is for
 * chats, and fails when the list shrinks while it scrolls. A row that throws leaves its place empty.
 */
export function LongList<Item>({
  onRefresh,
  refreshing = false,
  onScroll,
  onLoad,
  renderItem,
  ...props
}: LongListProps<Item>) {
  const [scrolling] = useState(() => createEmitter<{ scroll: undefined }>())
  // The visible rows are rendered first, then those beyond them.
  const [isShown, setShown] = useState(false)
  const noteBroken = useBrokenRows(props.data)
  return (
    <Scrolling value={scrolling}>
      <FlashList
        maintainVisibleContentPosition={{ disabled: true }}
        drawDistance={isShown ? (props.horizontal ? 250 : 500) : 0}
        onLoad={(times) => {
          setShown(true)
          onLoad?.(times)
        }}
        CellRendererComponent={MeasuredRow}
        // Otherwise the first press on a button below a field only closes the keyboard.
        keyboardShouldPersistTaps="handled"
        // Otherwise an iPhone's keyboard covers the fields of the last rows.
        automaticallyAdjustKeyboardInsets
        refreshControl={
          onRefresh ? <PullToRefresh refreshing={!!refreshing} onRefresh={onRefresh} /> : undefined
        }
        onScroll={(event) => {
          onScroll?.(event)
          scrolling.emit('scroll', undefined)
        }}
        {...props}
        renderItem={
          renderItem &&
          ((info) => (
            <BlockBoundary
              name="LongList"
              of={info.item}
              onBreak={(failure) => noteBroken(info.item, failure)}
            >
              <Row info={info} draw={renderItem} />
            </BlockBoundary>
          ))
        }
      />
    </Scrolling>
  )
}
export type LongListProps<Item> = FlashListProps<Item> & { ref?: Ref<FlashListRef<Item>> }
export type { FlashListRef as LongListRef } from '@shopify/flash-list'

const Row = <Item,>({ info, draw }: RowProps<Item>) => draw(info)
type RowProps<Item> = {
  info: ListRenderItemInfo<Item>
  draw: (info: ListRenderItemInfo<Item>) => ReactNode
}

/** When every row has thrown, the list throws as well, so that what stands around it can offer a retry. */
function useBrokenRows<Item>(items: readonly Item[] | null | undefined) {
  const [broken, setBroken] = useState<{ items: ReadonlySet<Item>; failure: unknown }>()
  if (broken && items?.length && items.every((item) => broken.items.has(item))) throw broken.failure
  return (item: Item, failure: unknown) =>
    setBroken((known) => ({ items: new Set(known?.items).add(item), failure }))
}

/** A row may be measured after the list has shrunk past it, and the list would throw on its index. */
function MeasuredRow({ index, onLayout, ...view }: ViewProps & { index: number }) {
  const list = useFlashListContext()
  return (
    <View
      {...view}
      onLayout={(event) => {
        if (list?.getRef()?.getLayout(index)) onLayout?.(event)
      }}
    />
  )
}
