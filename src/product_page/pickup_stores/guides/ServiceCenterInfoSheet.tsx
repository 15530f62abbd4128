import { Title } from '../../../design_kit'
import { brandSite } from '../../config/brandSite'
import { link, Sentence, strong, type Words } from '../../shared/Sentence'
import type { DialogProps } from '../../shared/DialogProps'
import { InfoSheet } from '../../shared/InfoSheet'
import { Points, type Point } from '../../shared/Points'

/** Explains how tyres are sent to a garage and fitted there, with the rules. */
export function ServiceCenterInfoSheet(dialog: DialogProps) {
  const site = brandSite('ovra')
  return (
    <InfoSheet name="Como pegar na oficina" {...dialog} isAnswered>
      <Title size="lg" spacing={null} icon={garage}>
        pegue na oficina
      </Title>
      <Points iconSize={26} points={steps(site)} />
      <Rules title="regulamento do pegue na oficina" rules={serviceRules(site)} />
      <Rules title="*regulamento da montagem gratuita" rules={fittingRules} />
    </InfoSheet>
  )
}

const Rules = ({ title, rules }: { title: string; rules: readonly Words[] }) => (
  <>
    <Title size="sm" spacing={null}>
      {title}
    </Title>
    {rules.map((words, place) => (
      <Sentence key={place} size="xs" words={words} />
    ))}
  </>
)

const garage = { image: 'icon-pickup-autostore', width: 45, height: 45, fill: 'primary' }

const steps = (site: string): readonly Point[] => [
  { icon: 'icon-tire', words: ['escolha seu pneu na ', link('Ovrana', site)] },
  {
    icon: 'icon-map-reference2',
    words: ['consulte as oficinas disponíveis, te mostraremos as oficinas mais perto de você'],
  },
  {
    icon: 'icon-dollar-sign',
    words: ['No pagamento, escolha a oficina desejada e vamos enviar o seu pneu direto pra lá!'],
  },
  {
    icon: 'icon-status',
    words: ['após a compra, acompanhe o status da entrega no painel de pedidos.'],
  },
  {
    icon: 'icon-profile',
    words: [
      'para retirar seu pneu na oficina escolhida, é necessário apresentar a Nota Fiscal e o documento de identidade, tá?',
    ],
  },
  {
    icon: 'icon-smile',
    words: ['agora é só levar o produto pra casa ou montar na oficina gratuitamente*'],
  },
]

const serviceRules = (site: string): readonly Words[] => [
  [strong('O serviço vale somente para pedidos de pneus de carros de passeio.')],
  ['O prazo de 7 dias para troca começa a contar quando o pneu é entregue na oficina.'],
  [
    'A ',
    link('Ovrana', site),
    ' e suas lojas parceiras respondem pelo pedido; a oficina é apenas o local da entrega. Ficou com dúvida? ',
    link('fale com a gente', `${site}/hotsite/contatos`),
  ],
  ['A instalação e os outros serviços feitos na oficina são de responsabilidade do instalador.'],
  [
    'Alinhamento, balanceamento, cáster, cambagem, troca de óleo e serviços parecidos são cobrados à parte pela oficina.',
  ],
  [
    'Para retirar, quem comprou ou quem foi indicado na compra leva a nota fiscal e um documento de identidade com foto. Sem eles, a oficina não entrega os pneus.',
  ],
  ['O frete é calculado pelo CEP da oficina escolhida.'],
]

const fittingRules: readonly Words[] = [
  ['Agende a montagem em até 90 (noventa) dias corridos a partir da data da nota fiscal.'],
  ['Os instaladores respondem pelo serviço prestado.'],
  ['Outros serviços são cobrados à parte pela oficina.'],
  ['A montagem só é feita com a nota fiscal e o e-mail da Ovrana que confirma a entrega.'],
  ['Os documentos podem ser apresentados em versão digital.'],
  [
    'Não pode ir? Assine uma autorização com o seu nome e o de quem vai no seu lugar, e os números de identidade dos dois.',
  ],
  [
    'Vale somente para pneus de carros e caminhonetes. Blindados, pneus run flat e alguns tamanhos de aro ficam de fora.',
  ],
  ['Antes de ir, confirme o atendimento com a oficina.'],
  [
    'Não vale para pneus de blindados, recauchutados, de caminhão, ônibus, moto, bicicleta, máquinas agrícolas ou outros que não rodam em estrada.',
  ],
]
