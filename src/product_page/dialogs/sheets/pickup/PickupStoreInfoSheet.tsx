/*
 * Gives InfoSheet a title, a list of advantages, a closing line and a link to the rules. Being
 * answered, the sheet also ends with a button that closes it.
 */
import { brandSite } from '../../../core/links/brandSite'
import { link, strong } from '../../../sections/shared/Sentence'
import { TodayTitle } from '../../../sections/shared/TodayTitle'
import { useFeature } from '../../../store/pageHooks'
import type { DialogProps } from '../../dialogs'
import { InfoSheet } from '../InfoSheet'
import type { Point } from '../SheetBlock'

/** Why to pick a product up in a store. */
export function PickupStoreInfoSheet(dialog: DialogProps) {
  // With the feature off, the title's block draws false, which shows nothing, and the sheet starts
  // with the advantages.
  const isTitled = useFeature('showPickupStoreTitle')
  return (
    <InfoSheet
      {...dialog}
      isAnswered
      blocks={[
        { drawn: isTitled && <TodayTitle size="lg">pegue na loja</TodayTitle> },
        { iconSize: 50, headingSize: 'xl', points: advantages },
        {
          size: 'xl',
          color: 'dark',
          strong: true,
          textAlign: 'center',
          words: ['Mais vantagens, mais sorrisos!'],
        },
        {
          textAlign: 'center',
          words: [
            link(
              'Confira todas as regras sobre o pegue na loja hoje',
              brandSite('ovra', `/hotsite/atendimento_peguenalojahoje?${campaign}`),
            ),
          ],
        },
      ]}
    />
  )
}

/**
 * Goes into the address right after the "?", so it has to stay encoded as it is, with %20 for
 * spaces and & between the pairs.
 */
const campaign =
  'pfm_carac=Nome%20da%20area&pfm_index=5&pfm_page=hotsite&pfm_pos=maintop1&pfm_type=vit_tessik'

/**
 * Words are lists of pieces, so only the part inside strong stands out. Spaces at the joins belong
 * to the plain pieces.
 */
const advantages: readonly Point[] = [
  {
    icon: 'icon-smile',
    heading: 'é grátis!',
    words: [strong('Você não paga frete'), ' comprando com o Pegue na Loja Hoje.'],
  },
  {
    icon: 'icon-clock',
    heading: 'é rápido!',
    words: ['Com o pagamento aprovado até às 16h, você poderá ', strong('pegar o produto no mesmo dia.')],
  },
  {
    icon: 'icon-map-reference',
    heading: 'onde você quiser!',
    words: ['Estamos em muuuitos lugares. Escolha ', strong('a loja mais perto de você.')],
  },
]
