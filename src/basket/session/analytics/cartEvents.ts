import { logFailure } from '../../../core/failures'
import { screenPlatform } from '../../../core/tracking'
import { serviceIdsOf, type MetricsCart, type MetricsLine } from '../../bff/metricsCart'
import { buildProductsString } from './productsText'

/** What analytics need to know of the configuration. */
type Shop = { brand?: string; brandName?: string }

/** What every page view of the basket contains. */
export const pageLoadRecord = (brand: string | undefined, page: string) => ({
  '&&pageName': `${(brand ?? '').toUpperCase()}:${page}`,
  plataforma: screenPlatform,
})

/** The cart in the format of the shop's reports. */
export function createCartPageLoadEvent({ id = '', pickUpInStore, lines = [] }: MetricsCart, shop: Shop) {
  const { brand = '', brandName = '' } = shop
  const isO2O = pickUpInStore?.eligible ?? false
  return {
    ...pageLoadRecord(brand, 'Carrinho'),
    tipoPagina: 'Carrinho',
    device: 'MOBILEAPP',
    '&&products': orNone(() => buildProductsString(lines, brand)),
    sacolaQtdItens: lines.length,
    sacolaId: id,
    ...totalsOf(lines),
    productsGA: orNone(() => lines.map((line) => productRecord(line, brandName, isO2O))) ?? [],
  }
}

/** The cart in the format that attributes purchases to campaigns. */
export const createViewCartEvent = ({ lines = [] }: MetricsCart) => ({
  af_price: lines.map(({ unitSalesPrice }) => String(unitSalesPrice)),
  af_quantity: lines.map(({ quantity }) => String(quantity)),
  af_content_id: lines.map(({ productId }) => productId),
  af_currency: 'BRL',
})

const ranges: [upTo: number, label: string][] = [
  [0, ''],
  [100, 'R$1 a R$100'],
  [200, 'R$101 a R$200'],
  [500, 'R$201 a R$500'],
  [1000, 'R$501 a R$1000'],
  [2000, 'R$1001 a R$2000'],
  [Infinity, '+ R$2000'],
]

function totalsOf(lines: MetricsLine[]) {
  if (!lines.length) return { sacolaTotal: '0', sacolaValor: '0' }
  const total = Math.round(lines.reduce((sum, { salesPrice }) => sum + Number(salesPrice ?? 0), 0))
  const range = ranges.find(([upTo]) => total <= upTo)?.[1] ?? ''
  return { sacolaTotal: total, sacolaValor: `${total}|${range}` }
}

/** Throws if the line's product is missing, and then the whole list is left out. */
function productRecord(line: MetricsLine, brandName: string, isO2O: boolean) {
  const { id, productId, productSku, quantity, unitSalesPrice, type, crossborder, additionalInfo } = line
  const product = line.product!
  const parts = (additionalInfo?.breadcrumb ?? '').split('|').filter(Boolean).map(readCategory)
  const services = serviceIdsOf(line)
  return {
    id: productId,
    productId,
    lineId: id,
    quantity,
    price: unitSalesPrice,
    name: product.name,
    category: parts.map(({ name }) => name).join('/'),
    categoryId: parts.map((part) => part.id).join('/'),
    type: type === 'QARV' ? 'B2C' : 'Marketplace',
    sellerName: product.store?.name ?? brandName,
    buyboxToken: additionalInfo?.buyboxToken,
    sku: productSku,
    supplier: product.supplier ?? '',
    services: services && `seguros_servicos:${services}`,
    isO2O,
    isCrossborder: crossborder ?? false,
    isPrime: product.prime ?? false,
    isQarvEntregas: product.store?.subscriptions?.includes('qarvEntregas') ?? false,
  }
}

function readCategory(part: string) {
  const [id, name] = part.split(':')
  if (name === undefined) throw new Error('Categoria sem nome')
  return { id, name: name.replace('/', '|') }
}

function orNone<Result>(build: () => Result) {
  try {
    return build()
  } catch (failure) {
    logFailure('Erro ao descrever os produtos do carrinho', failure)
    return undefined
  }
}
