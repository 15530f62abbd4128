/*
 * Draws published components through drawPublished, as they would stand on a product page. Each
 * plain object passes through draw, which wraps the result in a Provider with a store of its own.
 * That store already holds the product with id '1', so the product specimens need no request from
 * here to fill it. All of this happens once, as the module loads.
 */
import { Provider } from 'react-redux'
import { drawPublished } from '../../../src/content_engine'
import type { ComponentData } from '../../../src/core/api'
import { stackOf } from '../../../src/product_page/store/navigation'
import { recommendedProductsCall } from '../../../src/product_page/store/composition'
import { createProductStore, openPageStore } from '../../../src/product_page/page/pageStore'
import type { Specimens } from '../specimen'
import { tomorrowNight } from '../tomorrowNight'

const picture = (name: string) => `/pictures/${name}/30343b.svg`
const image = { type: 'zemba-image', small: picture('tv'), linkUrl: '/categoria/tv-e-home-theater' }
/**
 * Makes one block of rich text. Because more is spread last, a block can replace the empty ranges
 * or add data, as the centred line does.
 */
const line = (type: string, text: string, more = {}) => ({
  type,
  text,
  inlineStyleRanges: [],
  entityRanges: [],
  ...more,
})
/**
 * Ranges count characters from 0 and must be measured again when a text changes: offset 4 and
 * length 8 in the second block cover '24 meses', offset 8 and length 6 cover 'regras', and length
 * 25 covers the whole quotation. The link's key 0 must exist in entityMap.
 */
const richText = {
  type: 'zemba-rich-text',
  contentJson: {
    blocks: [
      line('header-one', 'Garantia estendida'),
      line('unstyled', 'Até 24 meses a mais, com peças originais.', {
        inlineStyleRanges: [{ offset: 4, length: 8, style: 'BOLD' }],
      }),
      line('header-three', 'Como usar'),
      line('ordered-list-item', 'Ligue para a central com a nota fiscal em mãos.'),
      line('ordered-list-item', 'Escolha a assistência mais perto da sua casa e marque a visita do técnico.'),
      line('unordered-list-item', 'Veja as regras', { entityRanges: [{ offset: 8, length: 6, key: 0 }] }),
      line('unstyled', 'Centralizado', { data: { align: 'center' } }),
      line('blockquote', 'Oferta sujeita a análise.', {
        inlineStyleRanges: [{ offset: 0, length: 25, style: 'text-small' }],
      }),
    ],
    entityMap: { 0: { type: 'LINK', data: { url: '/hotsite/garantia' } } },
  },
}
/**
 * The productId must match the key under which store() files the known product. The timer's end is
 * worked out once, at load.
 */
const product = { type: 'product', productId: '1', timer: tomorrowNight() }
const known = {
  id: '1',
  name: 'Smart TV LED 55" Ultra HD 4K com conversor digital, três entradas HDMI e som de cinema',
  image: { medium: picture('tv') },
  offerPrice: '2.199,90',
  installment: '10x de R$ 219,99 sem juros',
  productInfo: 'no cartão da loja',
  prime: true,
  hasTimer: true,
  stampDiscount: 24,
  ratingAverage: 4.4,
  ratingQuantity: 31,
  condition: 'USED',
}

/**
 * Builds a new store at each call, so nothing done in one specimen shows in another. The dispatch
 * comes before the return, so the product is there at the first render.
 */
function store() {
  const page = openPageStore(stackOf('produto', { id: '1' }), createProductStore())
  page.dispatch(recommendedProductsCall.success({ 1: known }, '1'))
  return page
}

/**
 * The store is made when draw is called, not when React renders, so later renders keep the same
 * store and its state.
 */
const draw = (component: ComponentData) => (
  <Provider store={store()}>
    {drawPublished(component, {
      place: 'product',
      publication: { position: 'modal-ivu' },
      screenName: 'product',
      press: () => undefined,
    })}
  </Provider>
)

/**
 * The variants of the product copy the same object and change just the layout fields, which keeps
 * them comparable.
 */
export const specimens: Specimens = {
  'rich text': draw(richText),
  'title and picture': draw({
    type: 'zemba-content',
    children: [{ type: 'zemba-title', contentTitle: 'Conheça a linha' }, image],
  }),
  'two to a row, with room between': draw({
    type: 'grid',
    xs: '2',
    options: 'Espaçamento Interno, Espaçamento Externo',
    children: [image, image, image],
  }),
  'banner with its title at the foot': draw({
    type: 'zemba-banner',
    title: 'Imagem ilustrativa',
    titlePosition: 'Footer',
    children: [image],
  }),
  slideshow: draw({ type: 'zemba-slideshow', children: [image, { ...image, small: picture('watch') }] }),
  tabs: draw({
    type: 'tabs-versao-1',
    tabsTitle: 'Tudo sobre a TV',
    children: [
      { _id: 'a', tabText: 'Garantia', tabIcon: 'Nenhum', children: [richText] },
      { _id: 'b', tabText: 'Fotos', tabIcon: 'Nenhum', children: [image] },
    ],
  }),
  author: draw({
    type: 'zemba-media-banner',
    productImage: picture('book'),
    bannerDescription: 'Escreve para crianças desde 1998. Mora em Olinda com três gatos e muitos cadernos.',
  }),
  service: draw({
    type: 'vip',
    image: picture('tv'),
    service: 'Instalação na parede',
    rules: 'Veja as regras',
    href: '/hotsite/x',
  }),
  markup: draw({
    type: 'zemba-html',
    content: '<h3>Dimensões</h3><table border="1"><tr><td>Largura</td><td>123 cm</td></tr></table>',
  }),
  product: draw(product),
  'product in a row': draw({ ...product, variant: 'horizontal' }),
  'product, half and half, light texts': draw({
    ...product,
    variant: 'wow-two-cards',
    backgroundColor: '#222',
    colorThemeDescription: 'texto claro',
  }),
  'product, simple': draw({ ...product, variant: 'simple' }),
}
