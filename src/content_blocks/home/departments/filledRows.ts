/** The items, with holes at their end until the last row is full. */
export const filledRows = <Item>(items: Item[], columns: number): (Item | undefined)[] =>
  Array.from({ length: Math.ceil(items.length / columns) * columns }, (_, index) => items[index])
