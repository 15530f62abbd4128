import { Text } from '../../../design_kit'
import { brandSite } from '../../config/brandSite'
import { link, Sentence, strong } from '../../shared/Sentence'
import { TodayTitle } from '../../shared/TodayTitle'
import { useFeature } from '../../store/pageHooks'
import type { DialogProps } from '../../shared/DialogProps'
import { InfoSheet } from '../../shared/InfoSheet'
import { Points, type Point } from '../../shared/Points'

/** The advantages of pickup in a store. */
export function PickupStoreInfoSheet(dialog: DialogProps) {
  const isTitled = useFeature('showPickupStoreTitle')
  return (
    <InfoSheet name="Como pegar na loja" {...dialog} isAnswered>
      {isTitled && <TodayTitle size="lg">pegue na loja</TodayTitle>}
      <Points iconSize={50} headingSize="xl" points={advantages} />
      <Text size="xl" color="dark" textAlign="center" strong>
        Mais vantagens, mais sorrisos!
      </Text>
      <Sentence
        size="sm"
        textAlign="center"
        words={[
          link(
            'Confira todas as regras sobre o pegue na loja hoje',
            brandSite('ovra', `/hotsite/atendimento_peguenalojahoje?${campaign}`),
          ),
        ]}
      />
    </InfoSheet>
  )
}

const campaign =
  'pfm_carac=Nome%20da%20area&pfm_index=5&pfm_page=hotsite&pfm_pos=maintop1&pfm_type=vit_tessik'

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
