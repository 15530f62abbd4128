/*
 * Shows a sheet on the state in which a product from abroad arrives: a title with a globe, a list
 * of fixed points, and a link to the rules on extra charges. Unlike the sheet for used products it
 * reads no configuration, so colour, texts and the link's brand are the same wherever it opens.
 */
import { Title } from '../../design_kit'
import { brandSite } from '../config/brandSite'
import { link, Sentence } from '../shared/Sentence'
import type { DialogProps } from '../shared/DialogProps'
import { InfoSheet } from '../shared/InfoSheet'
import { Points, type Point } from '../shared/Points'

/** What to expect of a product that comes from abroad. */
export const InternationalConditionSheet = (dialog: DialogProps) => (
  <InfoSheet name="Produto internacional" {...dialog}>
    <Title size="sm" spacing={null} icon={globe} style={{ color: blue }}>
      Internacional
    </Title>
    <Points iconSize={32} isRuled fill={blue} points={points} />
    <Sentence
      size="xs"
      words={[
        'Compras internacionais, preciso pagar algo a mais? ',
        link('Entenda as regras.', brandSite('vrun', '/hotsite/perguntas-frequentes')),
      ]}
    />
  </InfoSheet>
)

/**
 * Must stay above `globe`, which reads it while the module loads. The component itself reads these
 * constants only when it renders.
 */
const blue = '#7d99e3'
const globe = { image: 'icon-international', width: 32, height: 32, fill: blue }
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
