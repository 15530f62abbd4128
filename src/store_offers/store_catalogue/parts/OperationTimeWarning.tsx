/*
 * Shows a dark card with a message and a button when the settings enable it and the catalogue's
 * state says that it is visible. On mount the visibility is asked for and written into the store,
 * and the card reads it back from there instead of keeping a copy of its own. The button hands the
 * same store on.
 */
import { useEffect } from 'react'
import { Pressable, type StyleProp, type TextStyle, type ViewStyle } from 'react-native'
import { ScalableText } from '../../../brand_views'
import { ElevatedCard } from '../../../content_blocks'
import { useCatalogueSettings } from '../settings'
import { useCatalogue, useKelmStore } from '../state/KelmStore'
import {
  agreeOperationTimeWarning,
  getOperationTimeWarningVisibility,
  setOperationTimeWarning,
} from '../state/sameDayWarning'

/** Tells until when an order still arrives today. After a press on "entendi" it stays hidden for some days. */
export function OperationTimeWarning({ style }: { style?: StyleProp<ViewStyle> }) {
  const store = useKelmStore()
  // Without `operationTime` settings `enabled` is undefined and no card is drawn. The default text
  // replaces a missing message, not an empty one.
  const { enabled, message = untilFour } = useCatalogueSettings().operationTime ?? {}
  const isVisible = useCatalogue((state) => state.operationTimeWarningVisibility)
  // This runs also while the setting is off, since the check for it comes later.
  useEffect(() => {
    void getOperationTimeWarningVisibility().then((visible) => setOperationTimeWarning(store, visible))
  }, [store])
  // This return must stay below the hooks, because React needs the same hooks in the same order at
  // every render.
  if (!enabled || !isVisible) return null
  return (
    <ElevatedCard style={[card, style]}>
      <ScalableText style={text}>{message}</ScalableText>
      <Pressable
        accessibilityRole="button"
        hitSlop={12}
        onPress={() => void agreeOperationTimeWarning(store)}
      >
        <ScalableText style={understood}>entendi</ScalableText>
      </Pressable>
    </ElevatedCard>
  )
}

const untilFour =
  'para compras com pagamento aprovado até as 16h, você recebe ou pega na loja ainda hoje. Após este horário, o recebimento ou retirada será amanhã :)'
const card: ViewStyle = {
  flexGrow: 0,
  flexDirection: 'row',
  alignItems: 'center',
  gap: 12,
  padding: 12,
  backgroundColor: '#4a4a4a',
}
const text: TextStyle = { flex: 1, fontSize: 12, lineHeight: 17, color: 'white' }
const understood: TextStyle = { fontSize: 14, fontWeight: 'bold', color: 'white' }
