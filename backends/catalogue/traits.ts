type Id = { id: string }

/** Special cases of single products, by product id. */
const traits = {
  /** Days until the product's launch. */
  daysToLaunch: { '1291011': 12, '1293003': 45, '1299411': 24 },
  /** Accessories that are included, and make the name very long. */
  extras: {
    '1291420':
      'com Capa Magnética, Película de Vidro Temperado, Caneta Recarregável, Teclado Bluetooth em Português e Suporte Ajustável para Mesa',
  },
  /** A page of the site with the beginning of the book. */
  firstChapter: { '1297004': 'https://livros.example/hotsite/o-ultimo-trem-capitulo-1' },
}
/** Only sold in stores, without delivery. */
const storesOnly = ['1294100', '1295300', '1296301']
/** The customer can't choose which model arrives. */
const assorted = ['1299112', '1299310']
const subscribersOnly = ['1291313', '1295203']
/** Has several colours, and used pieces in one of them. */
const usedInColours = ['1291013']
/** Just sold out in the stores, whose lists still show it. */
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
