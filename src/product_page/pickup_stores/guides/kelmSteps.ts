/**
 * Holds the texts of two guides as plain data, one for picking a product up in a store and one for
 * having it delivered from there. Both have the same shape: the usual steps, other opening steps
 * for products sold only in stores, and the path of a page with rules. The opening steps share
 * some constants, so changing one of those changes both guides.
 */
export type Step = { readonly icon: string; readonly heading: string; readonly text: string }
export type Guide = {
  readonly steps: readonly Step[]
  /** The first steps for products sold only in stores. They replace as many of the usual ones. */
  readonly onlyInStores: readonly Step[]
  /** The page with all rules. */
  readonly rules: string
}

/**
 * Opens the store-only steps of both guides. The usual steps word their own first entry instead.
 */
const choice: Step = {
  icon: 'icon-search',
  heading: 'escolha o produto',
  text: 'que você taaanto quer!',
}
/**
 * Heading for the usual steps, whose text goes on with "na página do produto". The store-only
 * steps use the next constant and leave that phrase out.
 */
const press = 'clique no botão “pegar ou receber hoje"'
const pressHere = 'clique no botão "pegar ou receber hoje"'

/**
 * Two store-only steps stand in for the first two of four, which leaves choosing, pressing the
 * button, finishing the purchase and the closing step. The hint about a higher price drops out
 * with the replaced steps.
 */
export const pickupSteps: Guide = {
  rules: '/hotsite/atendimento_peguenalojahoje',
  onlyInStores: [
    choice,
    {
      icon: 'icon-pickup-store',
      heading: pressHere,
      text: 'e escolha a lojinha mais perto de você.',
    },
  ],
  steps: [
    {
      icon: 'icon-dollar-sign',
      heading: 'confira o valor do produto',
      text: 'Pra ter o produto mais rápido ele pode ser um pouquinho mais caro, dá uma conferida!',
    },
    {
      icon: 'icon-pickup-store',
      heading: press,
      text: 'na página do produto e escolha a lojinha mais perto de você.',
    },
    {
      icon: 'icon-basket',
      heading: 'finalize a compra',
      text: 'e aguarde o e-mail de confirmação. Comprando até 2 horas antes do horário de fechamento da loja você pega o produto no mesmo dia.',
    },
    {
      icon: 'icon-smile',
      heading: 'tudo certo!',
      text: 'agora é só pegar o produto. Você terá 5 dias corridos pra pegar, tá? Depois disso o pedido é cancelado.',
    },
  ],
}

/**
 * The counts match the pickup guide, two against four, so the last two steps stay in both cases.
 * The cut-off is 3 hours before closing here and 2 hours for pickup; both are fixed text.
 */
export const deliverySteps: Guide = {
  rules: '/hotsite/regras-receba-em2h',
  onlyInStores: [choice, { icon: 'icon-clock', heading: pressHere, text: 'e escolha o endereço de entrega' }],
  steps: [
    {
      icon: 'icon-search',
      heading: 'escolha o produto',
      text: 'que você quer comprar. Pra ter o produto mais rápido, ele pode ser um pouquinho mais caro, dá uma conferida!',
    },
    {
      icon: 'icon-clock',
      heading: press,
      text: 'na página do produto e escolha o endereço de entrega.',
    },
    {
      icon: 'icon-basket',
      heading: 'finalize a compra',
      text: 'e aguarde o e-mail de confirmação. Comprando até 3 horas antes do horário de fechamento da loja você recebe o produto no mesmo dia. Após este horário você recebe dia seguinte.',
    },
    { icon: 'icon-smile', heading: 'prontinho!', text: 'seu produto chega hoje até você :)' },
  ],
}
