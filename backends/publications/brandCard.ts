/*
 * Defines the pages about the brand's credit card and builds any of them as slots with blocks.
 * Each page has a banner in the brand's colour, then its lines of text, then a carousel of
 * discounted products, which is the same for all the pages.
 */
import { products } from '../catalogue/products'
import { banner, page, productItem } from './blocks'
import type { BrandTone } from './brandTone'

/** The pages of the brand's credit card: the card itself, what it gives, and offers for its holders. */
export const cardPages = [
  { id: 'cartao', title: 'O cartão da casa', text: 'sem anuidade, em até 24x' },
  { id: 'cartao-vantagens', title: 'Vantagens', text: 'cashback em toda compra' },
  { id: 'cartao-ofertas', title: 'Ofertas do cartão', text: 'preços só para quem tem' },
]
export type CardPage = (typeof cardPages)[number]

/**
 * The lines of each page, by the page's id. A page without an entry here still works and merely
 * has no text blocks.
 */
const texts: Record<string, string[]> = {
  cartao: [
    'Peça pelo app e receba a resposta na hora.',
    'Compre em até 24 vezes sem juros nas nossas lojas e em até 12 vezes fora delas.',
    'Sem anuidade enquanto você usar o cartão ao menos uma vez por mês.',
  ],
  'cartao-vantagens': [
    '10% de desconto na primeira compra feita com o cartão.',
    'Parte do valor de cada compra volta para você usar de novo.',
    'Ofertas antes de todo mundo e frete grátis em produtos selecionados.',
  ],
  'cartao-ofertas': ['Toda semana, produtos escolhidos com preço especial no cartão.'],
}

/**
 * Text starts at contenttop2 because the banner has contenttop1; the three lines of 'cartao' reach
 * contenttop4. The carousel takes the first eight products, in catalogue order, that have an
 * earlier price and cost more than 50000 cents, so one at exactly 500 reais is left out.
 */
export const cardPage = ({ colour }: BrandTone, { id, title, text }: CardPage, origin: string) =>
  page(id, {
    contenttop1: {
      type: 'zemba-banner',
      children: [{ title, ...banner(origin, colour, ['card'], title, text, [750, 320]) }],
    },
    ...Object.fromEntries(
      (texts[id] ?? []).map((line, index) => [
        `contenttop${index + 2}`,
        { type: 'zemba-text', textContent: line },
      ]),
    ),
    contentmiddle1: {
      type: 'zemba-carousel',
      showcaseTitle: 'Em até 24x no cartão',
      children: products
        .filter(({ cents, centsBefore }) => centsBefore && cents > 50000)
        .slice(0, 8)
        .map(productItem),
    },
  })
