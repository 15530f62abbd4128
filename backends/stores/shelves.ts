import { pictureOf } from '../catalogue/cells'
import { isInStores } from '../catalogue/offers'
import { money } from '../catalogue/money'
import { products, type Product } from '../catalogue/products'
import { plain } from '../catalogue/search'
import { partOf } from '../partOf'
import { offerIn } from './stock'

type Shelf = {
  tag: string
  title: string
  linkTitle: string
  kinds: string[]
  cardBackgroundColor: string
  cardTextType?: 'cor clara' | 'cor escura'
}
const light = 'cor clara'

const shelves: Shelf[] = [
  {
    tag: 'cafe-da-manha',
    title: 'Café quentinho toda manhã',
    linkTitle: 'ver todos os cafés',
    kinds: ['cafes'],
    cardBackgroundColor: '#5d3a24',
    cardTextType: light,
  },
  {
    tag: 'limpeza',
    title: 'Casa limpa, roupa cheirosa',
    linkTitle: 'ver produtos de limpeza',
    kinds: ['limpeza'],
    cardBackgroundColor: '#cfe8f7',
  },
  {
    tag: 'doces',
    title: 'Um docinho pra depois do almoço',
    linkTitle: 'ver chocolates',
    kinds: ['chocolates'],
    cardBackgroundColor: '#f9d7de',
  },
  {
    tag: 'bebes',
    title: 'Tudo pro bebê',
    linkTitle: 'ver fraldas e mamadeiras',
    kinds: ['fraldas', 'mamadeiras'],
    cardBackgroundColor: '#fdeebe',
  },
  {
    tag: 'adega',
    title: 'Adega da loja',
    linkTitle: 'ver vinhos e espumantes',
    kinds: ['vinhos'],
    cardBackgroundColor: '#6b1f34',
    cardTextType: light,
  },
]
/** What lies between the shelves. */
const others = ['cremes', 'cabelos', 'racoes', 'cadernos', 'garrafas']

const kinds = new Set([...shelves.flatMap((shelf) => shelf.kinds), ...others])
/** What stores sell, the most sold first. */
const goods = products
  .filter((product) => kinds.has(product.kind.id) && isInStores(product))
  .toSorted((one, other) => other.sales - one.sales)
/** What sells best stays in a store's list while it is out of stock there. */
const isMissed = ({ sales }: Product) => sales > 7000

type Asked = { content?: string; tag?: string; limit?: string; offset?: string }

/** The goods of a store that fit a search and a shelf, and on its first page the shelves with the first of each. */
export function shelvesOf(storeId: string, { content = '', tag, ...part }: Asked, origin: string) {
  const wantedKinds = shelves.find((shelf) => shelf.tag === tag)?.kinds
  const wanted = plain(content).split(/\s+/)
  const found = goods
    .filter((product) => offerIn(storeId, product) ?? isMissed(product))
    .filter(({ kind }) => !tag || wantedKinds?.includes(kind.id))
    .filter(({ name }) => wanted.every((word) => plain(name).includes(word)))
  const shown = (some: Product[]) => some.map((product) => storeProduct(storeId, product, origin))
  return {
    shelves:
      tag || content || Number(part.offset)
        ? undefined
        : shelves.map(({ kinds: own, ...shelf }) => ({
            ...shelf,
            link: `/store/${storeId}/shelf?tag=${shelf.tag}`,
            products: shown(found.filter(({ kind }) => own.includes(kind.id)).slice(0, 6)),
          })),
    products: shown(partOf(found, part, 24)),
  }
}

function storeProduct(storeId: string, product: Product, origin: string) {
  const offer = offerIn(storeId, product)
  const { cents = 0, centsBefore } = offer ?? {}
  return {
    id: product.id,
    sku: (offer?.variation ?? product.variations[0])?.sku,
    name: product.name,
    image: pictureOf(product, origin),
    pricing: offer && { value: amount(cents) },
    discount: centsBefore && {
      priceWithoutDiscount: amount(centsBefore),
      rate: Math.round((1 - cents / centsBefore) * 100),
    },
  }
}

/** Without the currency's sign, which the app writes itself. */
const amount = (cents: number) => money(cents).replace('R$ ', '')
