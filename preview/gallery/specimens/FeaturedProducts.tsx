/*
 * Shows a product with its companions, also while loading and after a failure, and a list of
 * ranked products.
 */
import { ProductShowcase, Top10Products } from '../../../src/content_blocks'
import { failing, waiting } from '../playStates'
import type { Specimens } from '../specimen'

/**
 * The ids are looked up; the title, tag and picture are given here. The loading and failing
 * specimens replace the main id and empty `children`, so that no other product affects the result.
 */
const component = {
  titleText: 'Casa inteligente',
  productId: '1291000',
  tagText: 'novidade',
  productImage: '/pictures/banner/750x500/2f3a5f/phone/ / .svg',
  children: ['1291100', '1291200', '1291300', '1291201'].map((productId) => ({ productId })),
}
const words = 'Tela de 6,6 polegadas, câmera tripla e bateria para o dia todo. '
/**
 * The index picks the name that belongs to a shape and makes the links differ, from 1291000 to
 * 1291003.
 */
const ranked = ['phone', 'tv', 'coffee', 'bike'].map((shape, index) => ({
  imageProductUrl: `/pictures/${shape}/2f6fd0.svg`,
  productName: ['Smartphone Orvik Nova', 'Smart TV 50"', 'Cafeteira Moka', 'Bicicleta Aro 29'][index],
  productDescription: words.repeat(4),
  productUrl: `https://www.loja.example/produto/${1291000 + index}/nome`,
}))

export const specimens: Specimens = {
  'a product and what goes with it': <ProductShowcase publicationData={{ component }} />,
  'its products load': (
    <ProductShowcase publicationData={{ component: { ...component, productId: waiting, children: [] } }} />
  ),
  'its products can’t be had': (
    <ProductShowcase publicationData={{ component: { ...component, productId: failing, children: [] } }} />
  ),
  'ranked products': (
    <Top10Products componentData={{ titlePublication: 'Os 4 mais desejados', children: ranked }} />
  ),
}
