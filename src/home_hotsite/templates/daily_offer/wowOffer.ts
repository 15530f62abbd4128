/*
 * Holds, for each type of deal, how its header and its footer are worded, as functions of the
 * product. wowHeader always returns something to draw, falling back to the type or a general text,
 * while wowFooter returns undefined when it has no words. The two exported type names are compared
 * elsewhere as well, to decide what a cell shows and which items count.
 */
import type { DealCell } from './DealItem'
import { filled, fromTo } from './filled'

export const soldOut = 'Esgotado'
export const appOnly = 'Preço no APP'

type Text = (cell: DealCell) => string | undefined
type WowLine = { text?: Text; icon?: string; size?: number }
/**
 * Without a footer entry the offer gets no line under its price.
 */
type WowDeal = { header: WowLine; footer?: WowLine & { more?: Text } }

/** "10x", of "10x de R$ 99,90 sem juros". */
const instalments = ({ installment }: DealCell) => installment?.split(' ')[0]
/**
 * A rate of 33 gives "33% OFF"; a missing discount gives undefined instead of "undefined% OFF".
 */
const discount: Text = ({ discount: { rate } = {} }) => filled`${rate}% OFF`
const slip: Text = ({ price }) => filled`${price} NO BOLETO`

const deals = new Map<string, WowDeal>([
  [
    'ivu',
    {
      header: {
        // A rate of 5 gives "5% DE CASHBACK COM"; the sentence ends there because the header draws
        // the icon right after it.
        text: ({ cashback }) => filled`${cashback?.rate}% DE CASHBACK COM`,
        icon: 'icon-ivu-text-BW',
        size: 60,
      },
      footer: {
        // Passed on as published, without filled, because it is already a whole text; the rate in
        // brackets follows it in green.
        text: ({ cashback }) => cashback?.valueString,
        more: ({ cashback }) => cashback?.rateString,
        icon: 'icon-ivu-symbol',
      },
    },
  ],
  [
    'Preço De-Por',
    {
      header: { text: ({ listPrice, price }) => fromTo(listPrice, price) },
      footer: { text: ({ priceFrom, price }) => fromTo(priceFrom, price) },
    },
  ],
  [
    'cartão tekamar',
    {
      header: {
        // "R$ 100,00" and "10x de R$ 10,00 sem juros" give "R$ 100,00 EM 10x SÓ NO CARTÃO TEK ".
        // If price or instalments are missing, the whole text is undefined.
        text: (cell) => filled`${cell.price} EM ${instalments(cell)} SÓ NO CARTÃO TEK `,
        icon: 'icon-brand-card',
        size: 30,
      },
      footer: { text: (cell) => filled`${instalments(cell)} no cartão TEK `, icon: 'icon-brand-card' },
    },
  ],
  [
    'Cartão',
    {
      header: {
        text: (cell) => filled`${cell.price} EM ${instalments(cell)} NO CARTÃO`,
        icon: 'icon-credit-card',
        size: 30,
      },
      footer: { text: (cell) => filled`${instalments(cell)} NO CARTÃO`, icon: 'icon-credit-card' },
    },
  ],
  [appOnly, { header: { text: () => 'EXCLUSIVA APP' } }],
  [
    'Desconto de Preço',
    {
      header: { text: discount, icon: 'icon-offer-discount', size: 30 },
      footer: { text: discount, icon: 'icon-offer-discount' },
    },
  ],
  [
    'Boleto',
    {
      header: { text: slip, icon: 'icon-bank-slip', size: 30 },
      footer: { text: slip, icon: 'icon-bank-slip' },
    },
  ],
  [soldOut, { header: { text: () => 'EM BREVE UMA NOVA OFERTA' } }],
])
const colours = new Map([
  [soldOut, 'black'],
  [appOnly, '#0033ff'],
])

/** The strip over an offer: its text with an icon, or just the name of the page where the text can't be made. */
export function wowHeader(type: string, cell: DealCell) {
  // The default text serves types that the table lacks, so 'Só hoje' is shown as it stands.
  const { text = () => type, icon, size } = deals.get(type)?.header ?? {}
  const colour = colours.get(type) ?? '#ff3344'
  const words = text(cell)
  // A listed type whose text fails gets the general words without icon or size, since the icon may
  // belong to the missing sentence.
  return words ? { colour, text: words, icon, size } : { colour, text: 'Oferta WOW' }
}

/** The line under an offer; none where there is nothing to say. */
export function wowFooter(type: string, cell: DealCell) {
  const { text, more, icon } = deals.get(type)?.footer ?? {}
  const line = { text: text?.(cell), more: more?.(cell), icon }
  // Either text is enough for a line, but an icon alone isn't.
  return line.text || line.more ? line : undefined
}
