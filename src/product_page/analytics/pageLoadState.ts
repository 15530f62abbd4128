import type { BrandKey } from '../../core/brand'
import { screenPlatform } from '../../core/tracking'
import { getAttributeFromProduct } from '../product/attributes'
import { compute, needed, type Computations, type Dimensions } from './dimensions'
import type { createPageLoadBody } from './pageBodies'
import { sellerKinds } from './productDimensions'

type PageLoad = Pick<
  ReturnType<typeof createPageLoadBody>,
  | 'product'
  | 'offers'
  | 'project'
  | 'mainOffer'
  | 'hasUsed'
  | 'buyboxToken'
  | 'analytics'
  | 'qarvSid'
  | 'qarvEPar'
  | 'qarvChave'
  | 'qarvUid'
>

/** The labels of a loaded page in the shop's reports. */
export const createPageLoadState = (body: PageLoad): Dimensions => ({
  ...compute(labels, body),
  ...body.analytics,
})

const soldOut = 'Sem estoque'
const ownSeller = 'QARV'
const sellerOf = (offer: PageLoad['offers'][number]) => needed(offer._embedded?.seller, 'vendedor')
const isOwn = ({ offers: [first] }: PageLoad) => first !== undefined && sellerOf(first).name === ownSeller
const categoriesOf = ({ product }: PageLoad) => [...(product?.category.breadcrumb ?? [])].reverse()

const labels: Computations<PageLoad> = {
  prodView: () => ({ prodView: '1' }),
  tipoPagina: () => ({ tipoPagina: 'Produto' }),
  nomeProduto: ({ product }) => ({ nomeProduto: product?.name }),
  qtdOfertas: ({ offers }) => ({ qtdOfertas: offers.length }),
  plataforma: () => ({ plataforma: screenPlatform }),
  infosMarketplaceProd: (body) => ({ infosMarketplaceProd: marketplaceText(body) }),
  idDepartamentos(body) {
    const categories = categoriesOf(body)
    return { idDepartamentos: [0, 1, 2].map((place) => categories[place]?.id ?? '').join('|') }
  },
  products: (body) => ({ '&&products': productText(body) }),
  pageName(body) {
    const names = categoriesOf(body).map(({ name = '' }) => name.toLowerCase().replaceAll(' ', '_'))
    const place = [body.project.brand.toUpperCase(), names.join(':'), body.product?.id]
    return { '&&pageName': place.join(':') }
  },
  seloPrime({ offers }) {
    const isPrime = offers.some(({ stamps }) =>
      needed(stamps?.freight, 'selos de frete').some((stamp) => stamp.includes('PRIME')),
    )
    return { seloPrime: isPrime ? 'SIM' : 'NÃO' }
  },
  sellersDisponiveis({ offers, hasUsed }) {
    const areOwn = offers.map((offer) => sellerOf(offer).name?.toLowerCase() === ownSeller.toLowerCase())
    const kinds = `${areOwn.includes(true) ? 'Q' : ''}${areOwn.includes(false) ? 'O' : ''}${hasUsed ? 'U' : ''}`
    return { sellersDisponiveis: offers.length ? sellerLabels[kinds] : soldOut }
  },
  condicoesDisponiveis({ offers, hasUsed }) {
    const hasNew = offers.some(({ condition }) => needed(condition, 'condição').toUpperCase() === 'NEW')
    const conditions = [hasNew && 'Novo', hasUsed && 'Usado'].filter(Boolean).join(' e ')
    return { condicoesDisponiveis: offers.length ? conditions || 'Outros' : soldOut }
  },
  sellerBuyBox(body) {
    const [first] = body.offers
    const other = first && sellerOf(first).name ? 'Seller 3P' : soldOut
    return { sellerBuyBox: isOwn(body) ? '1P' : other }
  },
  condicaoBuyBox({ offers: [first] }) {
    const condition = first && needed(first.condition, 'condição').toUpperCase()
    return { condicaoBuyBox: conditionLabels.get(condition) ?? soldOut }
  },
  visit: ({ qarvSid, qarvEPar, qarvChave, qarvUid }) => ({ qarvSid, qarvEpar: qarvEPar, qarvChave, qarvUid }),
  mainOfferId: ({ mainOffer }) => ({ mainOfferId: mainOffer?.id }),
  offersId: ({ offers }) => ({ offersId: offers.map(({ id }, index) => `${index + 1}|${id}`).join(',') }),
}

/** Who sells the product: Q is the group itself, O are other sellers, U are sellers of used products. */
const sellerLabels: Record<string, string> = {
  QOU: '1P, Seller 3P e Seller C2C',
  QU: '1P e Seller C2C',
  OU: 'Seller 3P e Seller C2C',
  QO: '1P e Seller 3P',
  Q: '1P',
  O: 'Seller 3P',
}
const conditionLabels = new Map<string | undefined, string>([
  ['NEW', 'Novo'],
  ['USED', 'Usado'],
])
const shopLabels: Record<BrandKey, string> = { ovra: 'Ovrana', teka: 'Tekamar', pilo: 'Pilostra', vrun: '' }

function marketplaceText(body: PageLoad) {
  const own = isOwn(body)
  const [first] = body.offers
  return [
    own ? 'B2C' : 'Marketplace',
    sellerKinds[`${body.product?.sellerTypeClassification} ${own}`] ?? '',
    own ? shopLabels[body.project.brand] : first && sellerOf(first).name,
  ].join('|')
}

/** The product with its variables. Commas are removed, as they separate products in the list. */
function productText({ offers, product: given, buyboxToken }: PageLoad) {
  const product = needed(given, 'produto')
  const [first] = offers
  const variables = {
    17: first ? needed(first._links?.sku, 'SKU').id : product.skus[0],
    25: product.name,
    80: first?.salesPrice,
    96: getAttributeFromProduct(product, 'Marca'),
    97: product.saleClassification,
    101: sellerCount(offers),
    102: skuCount(product.skus.length, offers.length > 0),
    121: buyboxText(buyboxToken),
    162: first ? (first.qarvEntregas ? 'SIM' : 'NAO') : 'SEM ESTOQUE',
    166: product.id,
    195: (first?.currency ?? 'BRL').toLowerCase() === 'brl' ? 'BR' : 'Mundo',
  }
  const texts = Object.entries(variables).map(([number, value]) => `eVar${number}=${value ?? ''}`)
  return `;${product.id};;;;${texts.join('|')}`.replaceAll(',', '')
}

/** Skips a seller whose name occurs in a name counted before: that keeps the count comparable with older reports. */
function sellerCount(offers: PageLoad['offers']) {
  let counted = ''
  let count = 0
  for (const offer of offers) {
    const { name = '' } = sellerOf(offer)
    if (counted.includes(name)) continue
    counted += ` ${name},`
    count++
  }
  return `${count}#${['Nenhum Seller', '1 Seller'][count] ?? '2 ou Mais Sellers'}`
}

function skuCount(count: number, isSold: boolean) {
  if (count > 1) return 'Multiplos SKUs'
  if (!count) return ''
  return isSold ? 'SKU Unico' : soldOut
}

function buyboxText(token: unknown) {
  const text = typeof token === 'string' ? token : ''
  if (text.includes('fallback')) return 'FallBack'
  return text.includes('smart') ? 'Disponivel' : 'Nao Disponivel'
}
