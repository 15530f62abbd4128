/*
 * Passes the dialog's props and a fixed list of blocks to InfoSheet. The list is declared below
 * the component, which works because it is read only when the sheet renders.
 */
import type { DialogProps } from '../../dialogs'
import { InfoSheet } from '../InfoSheet'
import type { Block } from '../SheetBlock'

/** What to expect of a repackaged product. */
export const RewrappedSheet = (dialog: DialogProps) => <InfoSheet {...dialog} blocks={blocks} />

/**
 * A title and one ruled list: five points with four lines between them. No fill is given, so the
 * icons take SheetBlock's default, "primary".
 */
const blocks: readonly Block[] = [
  { title: 'Reembalado', variant: 'primary', size: 'lg' },
  {
    iconSize: 50,
    isRuled: true,
    points: [
      { icon: 'icon-functioning-condition', heading: 'Funcionamento', words: ['Perfeito.'] },
      {
        icon: 'icon-package-condition',
        heading: 'Embalagem',
        words: [
          'Embalagem pode ser a original retrabalhada ou uma nova embalagem (parda, branca ou outra), devidamente lacrada.',
        ],
      },
      {
        icon: 'icon-warranty-condition',
        heading: 'Garantia',
        words: ['A garantia do produto reembalado é fornecida pelo fabricante.'],
      },
      {
        icon: 'icon-itens-condition',
        heading: 'Itens',
        words: ['Produto + acessórios originais + manual (online ou físico).'],
      },
      { icon: 'icon-appearance-condition', heading: 'Aparência', words: ['Perfeito estado.'] },
    ],
  },
]
