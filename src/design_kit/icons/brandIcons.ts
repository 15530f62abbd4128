import { mdiCreditCardOutline } from '@mdi/js'
import type { ByBrand } from '../tokens/byBrand'
import type { Drawing } from './Drawing'
import { dorerSeal } from './sealIcons'

const disc = 'M12 0a12 12 0 1 0 0 24 12 12 0 0 0 0-24z'

/** Everything that carries a brand's sign: alone, cut out of a disc, and on a card. */
const signed = (sign: string, ground: string, ink: string): Record<string, Drawing> => ({
  'icon-brand': { box: '5 5 14 14', paths: [{ d: sign, rule: 'evenodd' }] },
  'icon-brand-rounded': { paths: [{ d: disc + sign, rule: 'evenodd' }] },
  'icon-brand-card': { paths: [{ d: mdiCreditCardOutline }] },
  'icon-prime': dorerSeal(ground, ink),
})

const signs = {
  ovra: 'M12 6a6 6 0 1 0 0 12 6 6 0 0 0 0-12zm0 3.2a2.8 2.8 0 1 1 0 5.6 2.8 2.8 0 0 1 0-5.6z',
  teka: 'M6.5 6.5h11v3.2h-3.9V18h-3.2V9.7H6.5z',
  pilo: 'M8 6h5a4.2 4.2 0 0 1 0 8.4h-1.8V18H8zm3.2 2.9v2.6H13a1.3 1.3 0 0 0 0-2.6z',
  vrun: 'M6 6.5h3.5l2.5 6.7 2.5-6.7H18L13.6 18h-3.2z',
}

/** The drawings that differ from brand to brand. */
export const brandIcons: ByBrand<Record<string, Drawing>> = {
  ovra: signed(signs.ovra, '#e60014', '#ffeb3b'),
  teka: signed(signs.teka, '#0433ff', '#ffff00'),
  pilo: signed(signs.pilo, '#781ed2', '#fff'),
  vrun: signed(signs.vrun, '#4d1d78', '#fcee45'),
}
