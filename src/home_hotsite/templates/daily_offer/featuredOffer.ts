/*
 * Maps the type of a deal to the colour, icon and words of its strip. featuredOffer looks the type
 * up in a table, lets a colour published in the component replace the built-in one, and prefers
 * words made from the product to the text it was given. Types the table lacks share one plain
 * green entry.
 */
import type { DealCell, OfferComponent } from './DealItem'
import { filled, fromTo } from './filled'

/** The kind of deal whose strip names the discount, so that the price line doesn't repeat it. */
export const TYPE_DISCOUNT_STR = 'Desconto de Preço'

type Deal = {
  /**
   * Used when the component publishes no colour under the setting.
   */
  colour: string
  /** Where editors may give another colour. */
  setting?: string
  icon?: string
  /**
   * Wins over the given text unless it returns undefined, as it does when the product lacks a
   * value.
   */
  text?: (cell: DealCell) => string | undefined
}

/**
 * A rate of 33 gives "33% de desconto"; without a discount the empty default leaves rate
 * undefined, and filled returns undefined.
 */
const discount = ({ discount: { rate } = {} }: DealCell) => filled`${rate}% de desconto`
const wallet = { colour: '#ed003b', setting: 'headerBackgroundIvu', icon: 'icon-ivu' }
const brandCard = {
  colour: '#a3000e',
  setting: 'headerBackgroundBrandCard',
  icon: 'icon-brand-card',
  text: discount,
}
const other: Deal = { colour: '#5dc338' }
/**
 * A Map finds only the keys listed here, so a type such as 'toString' gets the plain entry and not
 * an inherited member, as it would from an object.
 */
const deals = new Map<string | undefined, Deal>([
  ['Boleto', { colour: '#40CD28', icon: 'icon-bank-slip' }],
  ['Cartão', { colour: '#5dc338', icon: 'icon-credit-card' }],
  ['ivu', wallet],
  ['Cashback', { ...wallet, text: ({ cashback }) => filled`${cashback?.rate}% de cashback` }],
  ['Dorer', { colour: '#ed003b', setting: 'headerBackgroundPrime' }],
  ['Preço De-Por', { ...other, text: ({ listPrice, price }) => fromTo(listPrice, price) }],
  [TYPE_DISCOUNT_STR, { colour: '#6cc947', setting: 'headerBackgroundDiscount', text: discount }],
  [
    'Frete Grátis',
    {
      colour: '#fabe0a',
      setting: 'headerBackgroundFreeShipping',
      icon: 'icon-truck',
      text: () => 'frete grátis',
    },
  ],
  [
    'Pegue na loja',
    {
      colour: '#e60014',
      setting: 'headerBackgroundPickupStore',
      icon: 'icon-pickup-store',
      text: () => 'pegue ou receba hoje!',
    },
  ],
  ['Cartão da Marca', brandCard],
  ['cartão ovrana', brandCard],
])

/** How the strip over an offer looks, and what it says. */
export function featuredOffer(
  type: string | undefined,
  given = 'oferta do dia',
  cell: DealCell,
  component: OfferComponent = {},
) {
  const { colour, setting, icon, text } = deals.get(type) ?? other
  // The published value counts only if it is a text with something in it; an empty one leaves the
  // built-in colour in force.
  const published = setting && component[setting]
  return {
    colour: typeof published === 'string' && published ? published : colour,
    icon,
    text: text?.(cell) ?? given,
  }
}
