/** The part of a list that a request's `limit` and `offset` ask for. */
export function partOf<Item>(
  items: Item[],
  { limit, offset = '0' }: Record<string, string | undefined>,
  usual: number,
) {
  const start = Number(offset)
  return items.slice(start, start + Number(limit ?? usual))
}
