/** The gift for toys that are picked up in a store, by the tag of such toys in the catalogue. */
export const toyGift = (backEnds: string) => ({
  tags: ['brinde-slime'],
  minPrice: 'R$ 99,90',
  'brinde-slime': { image: new URL('/pictures/slime/6cc04a.svg', backEnds).href, name: 'Slime Brilhante' },
})
