/*
 * Hands InfoSheet three blocks: a title with its icon, a ruled list of points, and a small
 * question with a link. The points stand apart from the component because they depend on nothing
 * it receives.
 */
import { brandSite } from '../../../core/links/brandSite'
import { link } from '../../../sections/shared/Sentence'
import type { DialogProps } from '../../dialogs'
import { InfoSheet } from '../InfoSheet'
import type { Point } from '../SheetBlock'

/**
 * Shared by the title, its icon and the icons of the points, so they change colour together.
 */
const blue = '#7d99e3'

/** What to expect of a product that comes from abroad. */
export const InternationalConditionSheet = (dialog: DialogProps) => (
  <InfoSheet
    {...dialog}
    blocks={[
      {
        title: 'Internacional',
        size: 'sm',
        style: { color: blue },
        icon: { image: 'icon-international', width: 32, height: 32, fill: blue },
      },
      { iconSize: 32, isRuled: true, fill: blue, points },
      {
        size: 'xs',
        words: [
          'Compras internacionais, preciso pagar algo a mais? ',
          link('Entenda as regras.', brandSite('vrun', '/hotsite/perguntas-frequentes')),
        ],
      },
    ]}
  />
)

/**
 * Four points, so isRuled draws three lines. The order here is the order on the sheet.
 */
const points: readonly Point[] = [
  { icon: 'icon-functioning-condition', heading: 'Funcionamento', words: ['Novo'] },
  {
    icon: 'icon-package-condition',
    heading: 'Embalagem',
    words: ['Embalagem original devidamente lacrada.'],
  },
  {
    icon: 'icon-itens-condition',
    heading: 'Itens',
    words: ['Produto + acessórios originais + manual (online ou físico)'],
  },
  { icon: 'icon-appearance-condition', heading: 'Aparência', words: ['Perfeito estado.'] },
]
