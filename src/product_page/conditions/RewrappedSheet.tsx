/*
 * Shows a sheet with a title and a fixed list of points on the working order, packaging, warranty,
 * contents and looks of a repackaged product.
 */
import { Title } from '../../design_kit'
import type { DialogProps } from '../shared/DialogProps'
import { InfoSheet } from '../shared/InfoSheet'
import { Points, type Point } from '../shared/Points'

/** What to expect of a repackaged product. */
export const RewrappedSheet = (dialog: DialogProps) => (
  <InfoSheet name="Produto reembalado" {...dialog}>
    <Title variant="primary" size="lg" spacing={null}>
      Reembalado
    </Title>
    <Points iconSize={50} isRuled points={rewrapped} />
  </InfoSheet>
)

/**
 * The headings are shown as written here, without the brand's letter case that
 * `UsedConditionSheet` applies to its own. The warranty differs from that sheet too: the
 * manufacturer gives it, not the supplier.
 */
const rewrapped: readonly Point[] = [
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
]
