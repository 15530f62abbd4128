import { Fragment } from 'react'
import type { ViewStyle } from 'react-native'
import { Button, PanResponder, Text, View } from '../../design_kit'
import type { Variations } from '../../offers'
import { useConfiguration } from '../store/pageHooks'

/** Asks the customer to confirm the product before it goes into the cart. */
export function BuyConfirmationSheet({ isUsed, selectedVars, ...sheet }: BuyConfirmationSheetProps) {
  const { usedNotification } = useConfiguration()
  const { visible, onHide, onPress } = sheet
  return (
    <PanResponder aria-label="Confirmação da compra" visible={visible} onHide={onHide}>
      <View style={content}>
        {isUsed ? (
          <Text size="xs" textAlign="center" strong>
            {usedNotification.title}
          </Text>
        ) : (
          <Text size="xs" textAlign="center">
            O produto escolhido foi:{' '}
            {Object.entries(selectedVars).map(([type, value], place) => (
              <Fragment key={type}>
                {place > 0 && ' - '}
                <Text strong>{value}</Text>
              </Fragment>
            ))}
          </Text>
        )}
        <Text size="xs" textAlign="center">
          {isUsed ? usedNotification.description : 'Deseja continuar?'}
        </Text>
        <View inline style={buttons}>
          <Button value="Não, alterar" textSize={14} onPress={onHide} style={half} />
          <Button
            variant="primary"
            value={`Sim, ${isUsed ? 'quero' : 'continuar'}`}
            textSize={14}
            onPress={onPress}
            style={half}
          />
        </View>
      </View>
    </PanResponder>
  )
}
type BuyConfirmationSheetProps = {
  isUsed: boolean
  selectedVars: Variations
  visible: boolean
  onHide: () => void
  onPress: () => void
}

const content: ViewStyle = { gap: 15, paddingBottom: 10 }
const buttons: ViewStyle = { gap: 10 }
const half: ViewStyle = { flex: 1 }
