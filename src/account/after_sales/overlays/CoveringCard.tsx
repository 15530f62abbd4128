/*
 * Puts its children in a card on a sliding layer, followed by a "voltar" button. The button and
 * the layer's own back request call the same `onBack`. The component keeps no state, so the card
 * stays up until the owner passes `visible` as false.
 */
import type { ReactNode } from 'react'
import type { ViewStyle } from 'react-native'
import { BrandManager } from '../../../core/brand'
import { SafeAreaView, SlidingLayer } from '../../../design_kit'
import { plainText } from '../../text/brandMarks'
import { AccountCard } from '../../views/AccountCard'
import { AccountButton } from '../../views/AccountButton'

/** A card over the darkened screen, with a way back to the form. */
export const CoveringCard = ({ name = '', visible, onBack, children }: CoveringCardProps) => (
  <SlidingLayer
    aria-label={plainText(name, BrandManager.brand)}
    visible={visible}
    whole
    backdropOpacity={0.6}
    onBack={onBack}
    style={margin}
  >
    <SafeAreaView style={{ flex: 1 }}>
      <AccountCard style={card}>
        {children}
        <AccountButton label="voltar" onPress={onBack} />
      </AccountCard>
    </SafeAreaView>
  </SlidingLayer>
)
type CoveringCardProps = {
  /** Announced by screen readers when the card opens. */
  name?: string
  visible: boolean
  /**
   * Has to lead the owner to set `visible` to false, since nothing here hides the card.
   */
  onBack: () => void
  children: ReactNode
}

const margin: ViewStyle = { padding: 16 }
const card: ViewStyle = { flex: 1, flexBasis: 'auto', padding: 16, gap: 12, borderRadius: 4 }
