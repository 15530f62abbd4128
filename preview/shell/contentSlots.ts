/** The places of a page where editors publish, in the order in which they show. */
export const contentSlots = ['ContentTop', 'ContentMiddle', 'ContentBottom'].flatMap((place) =>
  [1, 2, 3, 4, 5, 6, 7, 8, 9].map((number) => `${place}${number}`),
)
