import type { FlashListProps } from '@shopify/flash-list'

/** Holds a row of a long list; a phone's own view will do. */
export const ListRow: FlashListProps<unknown>['CellRendererComponent'] = undefined
