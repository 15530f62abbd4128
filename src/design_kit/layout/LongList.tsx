import { FlashList, useFlashListContext, type FlashListProps, type FlashListRef } from '@shopify/flash-list'
import { useState, type Ref } from 'react'
import { View, type ViewProps } from 'react-native'
import { createEmitter } from '../../core/events'
import { PullToRefresh } from './PullToRefresh'
import { Scrolling } from './scrolling'

/**
 * A list that draws only what is near. It keeps its place from the top when rows arrive: following a row as it
 * moves is for chats, and fails when the list shrinks while it scrolls.
 */
export function LongList<Item>({
  onRefresh,
  refreshing = false,
  onScroll,
  onLoad,
  ...props
}: LongListProps<Item>) {
  const [scrolling] = useState(() => createEmitter<{ scroll: undefined }>())
  // What is in sight shows first, and the rows beyond it follow.
  const [isShown, setShown] = useState(false)
  return (
    <Scrolling value={scrolling}>
      <FlashList
        maintainVisibleContentPosition={{ disabled: true }}
        drawDistance={isShown ? 250 : 0}
        onLoad={(times) => {
          setShown(true)
          onLoad?.(times)
        }}
        CellRendererComponent={MeasuredRow}
        // A phone's keyboard would take the first press on a button below a field.
        keyboardShouldPersistTaps="handled"
        refreshControl={
          onRefresh ? <PullToRefresh refreshing={!!refreshing} onRefresh={onRefresh} /> : undefined
        }
        onScroll={(event) => {
          onScroll?.(event)
          scrolling.emit('scroll', undefined)
        }}
        {...props}
      />
    </Scrolling>
  )
}
export type LongListProps<Item> = FlashListProps<Item> & { ref?: Ref<FlashListRef<Item>> }
export type { FlashListRef as LongListRef } from '@shopify/flash-list'

/** The size of a row can arrive after the list has shrunk past it; the list throws when it is told. */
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
