import { FlashList, type FlashListProps, type FlashListRef } from '@shopify/flash-list'
import type { Ref } from 'react'
import { ListRow } from '../../platform/ListRow'

/**
 * A list that draws only what is near. It keeps its place from the top when rows arrive: following a row as it
 * moves is for chats, and fails when the list shrinks while it scrolls.
 */
export const LongList = <Item,>(props: LongListProps<Item>) => (
  <FlashList maintainVisibleContentPosition={{ disabled: true }} CellRendererComponent={ListRow} {...props} />
)
export type LongListProps<Item> = FlashListProps<Item> & { ref?: Ref<FlashListRef<Item>> }
export type { FlashListRef as LongListRef } from '@shopify/flash-list'
