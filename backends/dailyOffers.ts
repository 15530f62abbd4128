import { productCell } from './catalogue/cells'
import { dailyDeals, lastHours } from './catalogue/dailyDeals'
import { money } from './catalogue/money'
import { paymentsOf } from './catalogue/payments'
import { discounted, type Product } from './catalogue/products'
import { banner } from './publications/blocks'
import { endOfDay } from './publications/finalDate'
import type { World } from './world'

const soldOut = 'Esgotado'
/** The deals on each page of daily offers: for each product the kind of deal, and its text where editors wrote one. */
const deals: Record<string, [type: string, header?: string][]> = {
  'oferta-do-dia': [
    ['Desconto de Preço'],
    ['Cashback'],
    ['Boleto', '10% off no boleto'],
    ['Frete Grátis'],
    ['Cartão', 'em até 12x sem juros'],
    ['Preço De-Por'],
    ['Pegue na loja'],
    ['Dorer', 'frete grátis para assinantes'],
    ['Cartão da Marca'],
    ['ivu', 'dinheiro de volta na carteira'],
    ['Relâmpago'],
  ],
  'oferta-wow': [
    ['Desconto de Preço'],
    ['ivu'],
    ['Preço no APP'],
    ['Cartão'],
    [soldOut],
    ['Boleto'],
    ['cartão tekamar'],
    ['Preço De-Por'],
    ['Oferta relâmpago'],
  ],
}

/** The offers on a page of daily offers; those that the home shows come first. */
export function dailyOffers(sitePage: string, origin: string) {
  const list = deals[sitePage] ?? []
  const ofHome = [...dailyDeals, ...lastHours]
  return list.flatMap(([type, header], index) => {
    // The home shows no sold-out product.
    const own = type === soldOut ? undefined : ofHome.shift()
    const product = own ?? discounted[(index * 23 + 4) % discounted.length]
    return product ? { prodId: product.id, type, header, cell: dealCell(product, type, origin) } : []
  })
}

const withCashback = ['ivu', 'Cashback']

function dealCell(product: Product, type: string, origin: string) {
  const { cents, centsBefore = cents } = product
  const cell = productCell(product, origin)
  const { back: rate } = paymentsOf(cents, product).wallet
  const cashback = {
    rate,
    rateString: `(${rate}%)`,
    valueString: `${money(Math.round((cents * rate) / 100))} de volta`,
  }
  return {
    ...cell,
    link: `produto/${product.id}?opn=OFERTADODIA&epar=app_of_dia`,
    listPrice: money(centsBefore),
    discount: { rate: Math.round((1 - cents / centsBefore) * 100) },
    cashback: withCashback.includes(type) ? cashback : undefined,
  }
}

/** The block with the page's banner and colours, and the time when the offers end. */
export const hotOffer = (world: World, origin: string) => ({
  type: 'zemba-hot-offer',
  finalDate: endOfDay(world),
  imageBannerMobile: banner(origin, 'e60014', ['headphone', 'tv'], 'Oferta do dia', ' ', [750, 160]).big,
  headerBackgroundDiscount: '#2e9e41',
})
