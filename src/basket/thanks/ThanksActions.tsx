/*
 * Draws a button for each known action of a placed order: one copies the bank slip's barcode and
 * shows a notice, the other opens the link to the order. The session's data decides which appear,
 * and in what order.
 */
import { View, type TextStyle, type ViewStyle } from 'react-native'
import { PushButton } from '../../design_kit'
import { copyText } from '../../platform/clipboard'
import { showNotice } from '../../platform/toast'
import { openDeepLink } from '../navigation/openers'
import { getLocale } from '../texts/getLocale'
import { LoadingWrapper } from '../theme/LoadingWrapper'
import { Text } from '../theme/Text'
import type { PlacedHeader } from './thanksInfo'

/** Buttons for what the session offers to do with an order. An action without its data is left out. */
export function ThanksActions({ actions = [] }: Pick<PlacedHeader, 'actions'>) {
  const { copyBarcodeButtonText, followOrderButtonText } = getLocale().thanks
  return (
    <View style={{ gap: 8 }}>
      {actions.map(({ rel, payload }) => {
        // An action may come without a payload; the empty object then makes both checks below
        // fail, so no button is drawn.
        const { barcode, minhaContaDeeplink } = payload ?? {}
        if (rel === 'copy-barcode-action' && barcode)
          return <Action key={rel} label={copyBarcodeButtonText} onPress={() => copyBarcode(barcode)} />
        if (rel === 'follow-order-action' && minhaContaDeeplink)
          return (
            <Action
              key={rel}
              label={followOrderButtonText}
              onPress={() => void openDeepLink(minhaContaDeeplink)}
            />
          )
        // Unknown actions end here as well, so a new kind stays invisible until it gets a branch
        // above.
        return null
      })}
    </View>
  )
}

/**
 * Lends the basket's own pressable area and text component to the shared button, so both buttons
 * look alike.
 */
const Action = (button: { label: string; onPress: () => void }) => (
  <PushButton {...button} look={{ Area: LoadingWrapper, Text, box, text }} />
)

function copyBarcode(barcode: string) {
  copyText(barcode)
  showNotice('Código de barras copiado!!')
}

/**
 * White border and text, because ThanksHeader places these buttons on a dark brand colour.
 */
const box: ViewStyle = {
  height: 40,
  paddingHorizontal: 12,
  borderWidth: 1,
  borderRadius: 4,
  borderColor: 'white',
}
const text: TextStyle = { fontSize: 14, color: 'white' }
