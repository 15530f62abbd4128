/*
 * Shows a sheet on what a used product may look like and include, styled for the brand. The
 * configuration supplies the colour of the title and icons, and the brand decides the title's
 * wording and the letter case of the headings; the rest of the text is the same for all.
 */
import type { BrandKey } from '../../core/brand'
import { getTextTransform, Title } from '../../design_kit'
import { useConfiguration } from '../store/pageHooks'
import type { DialogProps } from '../shared/DialogProps'
import { InfoSheet } from '../shared/InfoSheet'
import { Points, type Point } from '../shared/Points'

/** What to expect of a used product. */
export function UsedConditionSheet(dialog: DialogProps) {
  const { brandNick, mainColor } = useConfiguration()
  // Copies each point instead of changing it, because `used` is shared by every rendering. For the
  // brand `ovra` the heading "Garantia" becomes "garantia".
  const points = used.map((point) => ({
    ...point,
    heading: getTextTransform(brandNick, point.heading, true),
  }))
  return (
    <InfoSheet name="Produto usado" {...dialog}>
      <Title variant="primary" size="lg" spacing={null} style={{ color: mainColor }}>
        {titles[brandNick]}
      </Title>
      <Points iconSize={50} isRuled fill={mainColor} points={points} />
    </InfoSheet>
  )
}

/**
 * Already written in each brand's letter case, since the title doesn't go through
 * `getTextTransform` as the headings do.
 */
const titles: Record<BrandKey, string> = {
  ovra: 'produto usado',
  teka: 'Usado',
  pilo: 'Usado',
  vrun: 'Usado',
}
/**
 * The added type makes `heading` a required text, which `getTextTransform` is given for each
 * point.
 */
const used: readonly (Point & { heading: string })[] = [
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
