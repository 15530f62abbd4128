import { Separator, Text } from '../../../design_kit'
import { brandSite } from '../../config/brandSite'
import { link, Sentence, strong } from '../../shared/Sentence'
import { Points, type Point } from '../../shared/Points'

/** Explains delivery from a store and scheduled pickup. */
export const ScheduledPickup = () => (
  <>
    <Text size="md" strong>
      eeei, já conhece as entrega das nossas lojas físicas?
    </Text>
    <Sentence
      size="xs"
      words={[
        'Aqui você pode ',
        strong('comprar online das nossas lojas físicas'),
        ' e ter o produto no mesmo dia.',
      ]}
    />
    <Points iconSize={30} points={delivery} />
    <Separator spacing={null} />
    <Points iconSize={30} points={pickup} />
    <Text size="sm">olha só como é fácil:</Text>
    <Points iconSize={20} points={steps} />
    <Separator spacing={null} />
    <Text size="xs">
      Antes de finalizar a compra, você pode sempre consultar as opções de entrega disponíveis para o seu CEP,
      na página do produto ou cestinha de compras.
    </Text>
    <Sentence
      size="xs"
      textAlign="center"
      words={[
        link(
          'confira aqui todas as regras de funcionamento',
          brandSite('ovra', '/hotsite/atendimento_peguenalojahoje'),
        ),
      ]}
    />
  </>
)

const delivery: readonly Point[] = [
  {
    icon: 'icon-delivery',
    heading: 'receba em casa',
    words: ['A gente retira o produto na loja e leva até você.'],
  },
]

const pickup: readonly Point[] = [
  {
    icon: 'icon-pickup-store-b',
    heading: 'retire na loja',
    words: [
      'Você vai até a loja fazer a retirada do produto.\nE pra facilitar o seu dia-a-dia, em algumas lojas você pode ',
      strong('agendar o dia e horário da retirada.'),
    ],
  },
]

const steps: readonly Point[] = [
  { icon: 'icon-clock', words: ['Escolha uma data e horário na etapa de finalização da compra.'] },
  { icon: 'icon-check', words: ['Aguarde nossa confirmação de que tá tudo certinho pra retirada.'] },
  {
    icon: 'icon-directions-walk',
    words: ['Vá até a loja na data e horário escolhidos pra retirar o produto.'],
  },
]
