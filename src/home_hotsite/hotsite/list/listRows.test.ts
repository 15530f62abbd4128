import { listRows } from './listRows'

const search = {
  hotsiteArray: [],
  productCells: [{ prodId: '1', name: 'TV' }],
  subcategories: [],
  storeInStoreName: undefined,
  isSellerPage: false,
  productListExists: true,
  emojiSearch: undefined,
  paginationEnd: true,
  lastProductsRequestTotal: 1,
  canShowProductList: true,
  loadingFirstProductCells: false,
  isNarrowed: false,
} as unknown as Parameters<typeof listRows>[0]

/** The list draws sticky rows twice, and the two copies of a button don't share their state. */
test.each([true, false])(
  'only the bar with the filters sticks to the top, offer of the stores: %s',
  (hasDailyOffer) => {
    const { rows, sticky, productsAt } = listRows({ ...search, hasDailyOffer })
    expect(sticky.map((place) => rows[place]?.kind)).toEqual(['toolbar'])
    expect(rows[productsAt]?.kind).toBe('toolbar')
  },
)
