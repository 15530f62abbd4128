/** The category ids of each vertical, separated by spaces; `default` unless a caller names another use. */
const lists = {
  'alcoholic-beverages': { default: '299777 493116 345186' },
  automotive: { default: '226855', compare: '267052', garage: '267052', combo: '267020 267248 368435' },
  baby: { default: '226940' },
  'baby-disclaimer': {
    default:
      '314064 272808 272088 272563 271940 272108 314080 273909 299660 299663 273908 299868 273915 273861 273850 344772 322629 344775 322564 322567 322641 322617 344766 340216',
  },
  beauty: { default: '228926' },
  books: { default: '309573 260144' },
  cellphone: { default: '229187' },
  digital: { default: '487553 487473 487558 494215 501375' },
  furnitures: { default: '228740 364673 285808 247848' },
  'gift-voucher': { default: '501375 494215' },
  makeup: { default: '291086' },
}

export type Squads = Readonly<Record<string, Readonly<Record<string, { readonly ids: readonly string[] }>>>>

/** The category ids of each vertical, by use. */
export const squads: Squads = Object.fromEntries(
  Object.entries(lists).map(([vertical, uses]) => [
    vertical,
    Object.fromEntries(Object.entries(uses).map(([use, ids]) => [use, { ids: ids.split(' ') }])),
  ]),
)

/** Products of these categories show no outside offers to visitors from partners. */
export const categoriesBlacklist = ['229187', '228190', '227707', '226855']
