import type { ByBrand } from '../tokens/byBrand'
import { dorerSeal } from './badgeIcons'
import { cutOut, roundedBox, type Drawings } from './Drawing'

const disc = 'M12 0a12 12 0 1 0 0 24 12 12 0 0 0 0-24z'
const card = `${roundedBox(1, -4.5, 34, 25, 4)}M1-.5h34v4H1zM23 14h8v2.5h-8z`

/** Everything that carries a brand's sign: alone, cut out of a disc, and on its card. */
const signed = (sign: string, color: string, ink: string): Drawings => ({
  'icon-brand': cutOut(color, [sign], '5 5 14 14'),
  'icon-brand-rounded': cutOut(color, [disc, sign]),
  'icon-brand-card': cutOut(color, [card, sign], '1 -4.5 34 25'),
  'icon-prime': dorerSeal(color, ink),
})

const signs = {
  ovra: 'M12 6a6 6 0 1 0 0 12 6 6 0 0 0 0-12zm0 3.2a2.8 2.8 0 1 1 0 5.6 2.8 2.8 0 0 1 0-5.6z',
  teka: 'M6.5 6.5h11v3.2h-3.9V18h-3.2V9.7H6.5z',
  pilo: 'M8 6h5a4.2 4.2 0 0 1 0 8.4h-1.8V18H8zm3.2 2.9v2.6H13a1.3 1.3 0 0 0 0-2.6z',
  vrun: 'M6 6.5h3.5l2.5 6.7 2.5-6.7H18L13.6 18h-3.2z',
}

/** The drawings that differ from brand to brand. */
export const brandIcons: ByBrand<Drawings> = {
  ovra: signed(signs.ovra, '#e60014', '#ffeb3b'),
  teka: signed(signs.teka, '#0433ff', '#ffff00'),
  pilo: { ...signed(signs.pilo, '#ff6914', '#fff'), 'icon-prime': dorerSeal('#781ed2', '#fff') },
  vrun: signed(signs.vrun, '#4d1d78', '#fcee45'),
}
