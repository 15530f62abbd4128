/*
 * Builds the drawings for payment icons and files them under the names by which `findIcon` looks
 * them up. Plain signs wrap one library path, while the wallet's variants are put together from
 * shared outlines, so that a change to `wallet`, `clasp` or `card` reaches each variant built on
 * it. `findIcon` lowercases a name before its search, so a key with a capital letter would not be
 * found. It searches the sign and product sets first, and a name that one of them also has is
 * taken from there.
 */
import { mdiBarcode, mdiCashRefund, mdiCreditCardOutline, mdiCurrencyUsd, mdiSaleOutline } from '@mdi/js'
import { cutOut, icon, roundedBox, type Drawing, type Drawings } from './Drawing'
import { lettering } from './lettering'

/**
 * The right side has a notch with a round end of radius 4 about (15, 12). The clasp's end has
 * radius 2 about the same point, which leaves an even rim of 2 units between them.
 */
const wallet = 'M4 5h15a2 2 0 0 1 2 2v1h-6a4 4 0 0 0 0 8h6v1a2 2 0 0 1-2 2H4a2 2 0 0 1-2-2V7a2 2 0 0 1 2-2z'
const clasp = 'M15 10h7v4h-7a2 2 0 0 1 0-4z'
/**
 * Left, top, width and height: it spans 1.5 to 22.5, half a unit beyond the wallet and clasp,
 * which reach from 2 to 22.
 */
const walletBox = '1.5 1.5 21 21'
const pink = '#e5007d'
const plum = '#7a1fa2'

/**
 * Body and clasp stay separate shapes so that each can have its own colour; with one argument both
 * get the same.
 */
const symbol = (color: string, claspColor = color): Drawing => ({
  box: walletBox,
  paths: [
    { d: wallet, color },
    { d: clasp, color: claspColor },
  ],
})
/** The wallet's sign followed by its name. */
const logo = (color: string): Drawing => ({
  box: '1 3.5 54 17',
  paths: [
    { d: wallet + clasp, color },
    { d: lettering('ivu', 29, 18), color, line: 3 },
  ],
})

/**
 * Fills `cardBox` exactly, so the two sizes have to change together.
 */
const card = roundedBox(0, 0, 35, 25, 4)
const cardBox = '0 0 35 25'
const walletCard: Drawing = {
  box: cardBox,
  paths: [
    { d: card, color: pink },
    { d: lettering('ivu', 6.5, 19), color: '#fff', line: 3, fixed: true },
  ],
}

/** Ways to pay and to save. */
export const paymentIcons: Drawings = {
  'icon-bank-slip': icon(mdiBarcode),
  'icon-brand-card-default': cutOut(
    '#666',
    [roundedBox(0, 0, 24, 16, 2.5), 'M0 4h24v3H0zM3 10.5h8v2H3z'],
    '0 0 24 16',
  ),
  'icon-credit-card': icon(mdiCreditCardOutline),
  'icon-dollar-sign': icon(mdiCurrencyUsd),
  'icon-ivu': symbol(pink),
  'icon-ivu-card': walletCard,
  'icon-ivu-cartao': walletCard,
  'icon-ivu-credit-card': cutOut(pink, [card, 'M0 6h35v5H0zM5 16h12v3H5z'], cardBox),
  'icon-ivu-symbol': symbol(pink, plum),
  'icon-ivu-symbol-white': symbol('#fff'),
  'icon-ivu-text': logo(pink),
  'icon-ivu-text-bw': logo('#333'),
  'icon-multiplus': cutOut('#1565c0', [
    'M12 1a11 11 0 1 0 0 22 11 11 0 0 0 0-22z',
    'M8.8 5.5h2.4v3.8H15v2.4h-3.8v3.8H8.8v-3.8H5V9.3h3.8zM15.8 13.2h1.8v2.2h2.2v1.8h-2.2v2.2h-1.8v-2.2h-2.2v-1.8h2.2z',
  ]),
  'icon-offer-discount': icon(mdiSaleOutline),
  'icon-pix': cutOut('#18a999', [
    'M13.4 1.8l8.8 8.8a2 2 0 0 1 0 2.8l-8.8 8.8a2 2 0 0 1-2.8 0l-8.8-8.8a2 2 0 0 1 0-2.8l8.8-8.8a2 2 0 0 1 2.8 0z',
    'M13.6 5.5l-6 7.7h3.6l-.8 5.3 6-7.7h-3.6z',
  ]),
  'icon-refund': icon(mdiCashRefund),
  ivu: symbol(pink),
}
