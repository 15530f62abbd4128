/*
 * Builds the ten blocks that KelmDeliveryInfoSheet shows for the type "pickupStoreScheduled".
 * Delivery and pickup are separate lists of one point each, so that a line and different texts can
 * stand around them. The three booking steps share one list with smaller icons and, as isRuled
 * isn't set, no lines between them. The order of the array is the order on the sheet.
 */
import { Separator } from '../../../../design_kit'
import { brandSite } from '../../../core/links/brandSite'
import { link, strong } from '../../../sections/shared/Sentence'
import type { Block } from '../SheetBlock'

/**
 * One block used twice, before the pickup part and before the closing notes. Sharing the element
 * is fine, since React elements are never changed after they are made.
 */
const line: Block = { drawn: <Separator spacing={null} /> }

/** How stores deliver, and how they hand products over on a booked day. */
export const scheduledPickup = (): readonly Block[] => [
  { size: 'md', strong: true, words: ['eeei, já conhece as entrega das nossas lojas físicas?'] },
  {
    size: 'xs',
    words: [
      'Aqui você pode ',
      strong('comprar online das nossas lojas físicas'),
      ' e ter o produto no mesmo dia.',
    ],
  },
  {
    iconSize: 30,
    points: [
      {
        icon: 'icon-delivery',
        heading: 'receba em casa',
        words: ['A gente retira o produto na loja e leva até você.'],
      },
    ],
  },
  line,
  {
    iconSize: 30,
    points: [
      {
        icon: 'icon-pickup-store-b',
        heading: 'retire na loja',
        words: [
          'Você vai até a loja fazer a retirada do produto.\nE pra facilitar o seu dia-a-dia, em algumas lojas você pode ',
          strong('agendar o dia e horário da retirada.'),
        ],
      },
    ],
  },
  { words: ['olha só como é fácil:'] },
  {
    iconSize: 20,
    points: [
      {
        icon: 'icon-clock',
        words: ['Escolha uma data e horário na etapa de finalização da compra.'],
      },
      {
        icon: 'icon-check',
        words: ['Aguarde nossa confirmação de que tá tudo certinho pra retirada.'],
      },
      {
        icon: 'icon-directions-walk',
        words: ['Vá até a loja na data e horário escolhidos pra retirar o produto.'],
      },
    ],
  },
  line,
  {
    size: 'xs',
    words: [
      'Antes de finalizar a compra, você pode sempre consultar as opções de entrega disponíveis para o seu CEP, na página do produto ou cestinha de compras.',
    ],
  },
  {
    size: 'xs',
    textAlign: 'center',
    words: [
      link(
        'confira aqui todas as regras de funcionamento',
        brandSite('ovra', '/hotsite/atendimento_peguenalojahoje'),
      ),
    ],
  },
]
