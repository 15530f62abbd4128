type Id = { id: string }

/** What sets single products apart from their kind, by product id. */
const traits = {
  /** So many days are left until it comes out. */
  daysToLaunch: { '1291011': 12, '1293003': 45, '1299411': 24 },
  /** It comes with more than its model does. */
  extras: {
    '1291420':
      'com Capa Magnética, Película de Vidro Temperado, Caneta Recarregável, Teclado Bluetooth em Português e Suporte Ajustável para Mesa',
  },
  /** A page of the site with its beginning to read. */
  firstChapter: { '1297004': 'https://livros.example/hotsite/o-ultimo-trem-capitulo-1' },
}
/** It is bought for a store, and not sent. */
const storesOnly = ['1294100', '1295300', '1296301']
/** The model that arrives is left to chance. */
const assorted = ['1299112', '1299310']
const subscribersOnly = ['1291313', '1295203']
/** It comes in colours, and is sold used in one of them. */
const usedInColours = ['1291013']
/** The last ones were taken from the stores' shelves a minute ago. */
const goneFromShelves = ['1304104', '1304212']

const valueOf = <Value>(values: Record<string, Value>, { id }: Id) => new Map(Object.entries(values)).get(id)

export const daysToLaunch = (product: Id) => valueOf(traits.daysToLaunch, product)
export const extrasOf = (product: Id) => valueOf(traits.extras, product)
export const firstChapterOf = (product: Id) => valueOf(traits.firstChapter, product)
export const isInStoresOnly = ({ id }: Id) => storesOnly.includes(id)
export const isAssorted = ({ id }: Id) => assorted.includes(id)
export const isUsedInColours = ({ id }: Id) => usedInColours.includes(id)
export const isGoneFromShelves = ({ id }: Id) => goneFromShelves.includes(id)
export const isForSubscribersOnly = ({ id }: Id) => subscribersOnly.includes(id)
