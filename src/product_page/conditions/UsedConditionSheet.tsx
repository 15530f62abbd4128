import { Title } from '../../design_kit'
import { useConfiguration } from '../store/pageHooks'
import type { DialogProps } from '../shared/DialogProps'
import { InfoSheet } from '../shared/InfoSheet'
import { Points, type Point } from '../shared/Points'

/** What to expect of a used product. */
export function UsedConditionSheet(dialog: DialogProps) {
  const { brandNick, mainColor } = useConfiguration()
  const isOvra = brandNick === 'ovra'
  const points = isOvra
    ? used.map(({ heading = '', ...point }) => ({ ...point, heading: heading.toLowerCase() }))
    : used
  return (
    <InfoSheet {...dialog}>
      <Title variant="primary" size="lg" spacing={null} style={{ color: mainColor }}>
        {isOvra ? 'produto usado' : 'Usado'}
      </Title>
      <Points iconSize={50} isRuled fill={mainColor} points={points} />
    </InfoSheet>
  )
}

const used: readonly Point[] = [
  {
    icon: 'icon-functioning-condition',
    heading: 'Funcionamento',
    words: ['Ótimas condições de uso. Todas as funcionalidades foram testadas e asseguradas.'],
  },
  {
    icon: 'icon-package-condition',
    heading: 'Embalagem',
    words: [
      'A embalagem pode ser a original retrabalhada ou uma nova embalagem (parda, branca ou outra), devidamente lacrada.',
    ],
  },
  {
    icon: 'icon-warranty-condition',
    heading: 'Garantia',
    words: ['A garantia do produto usado é do fornecedor, somente para defeitos de funcionamento.'],
  },
  {
    icon: 'icon-itens-condition',
    heading: 'Itens',
    words: [
      'Conteúdo da embalagem: Pode não conter manual e/ou acessórios originais (como carregador, cabo, fone,dispenser, gavetas e outros)',
    ],
  },
  {
    icon: 'icon-appearance-condition',
    heading: 'Aparência',
    words: [
      'O produto USADO pode apresentar riscos, marcas, manchas, amassados, desgastes e marcas de cola.',
    ],
  },
]
