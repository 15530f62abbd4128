/** The positions of a page where editors can publish, from top to bottom. */
export const contentSlots = ['ContentTop', 'ContentMiddle', 'ContentBottom'].flatMap((place) =>
  [1, 2, 3, 4, 5, 6, 7, 8, 9].map((number) => `${place}${number}`),
)
