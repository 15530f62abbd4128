import { useState } from 'react'
import { StatusBar, View, type TextStyle, type ViewStyle } from 'react-native'
import { Text } from '../../../brand_views'
import { useCustomerChange } from '../../../core/session'
import { FullDialog, TextField } from '../../../design_kit'
import { osName } from '../../../platform/os'
import { veil } from './DiscountActivatedModal'
import { OfferActivateButton } from './OfferActivateButton'

/** Asks for the CPF, by which the till finds the discount. The back key doesn't close it. */
export function CpfRequestModal({ visible, isBusy, onCancel, onConfirm }: CpfRequestModalProps) {
  const [text, setText] = useState('')
  useCustomerChange(() => setText(''))
  return (
    <FullDialog aria-label="Informe seu CPF" transparent visible={visible} onClose={() => undefined}>
      <StatusBar backgroundColor="#4c0d05" />
      <View style={veil}>
        <View style={box}>
          <Text accessibilityRole="header" style={greeting}>
            Oooi!
          </Text>
          <Text style={request}>Por favor, informe seu CPF pra gente ativar sua oferta.</Text>
          <TextField
            autoFocus
            placeholder="Digite seu CPF (só números)"
            keyboardType="numeric"
            hint={null}
            value={text}
            onChange={setText}
          />
          <View style={answers}>
            <OfferActivateButton
              title="Cancelar"
              busyTitle="Cancelar"
              variant="requestCpfCancel"
              isBusy={isBusy}
              onPress={onCancel}
            />
            <OfferActivateButton
              title="Confirmar"
              busyTitle="Aguarde..."
              variant="requestCpfConfirm"
              isBusy={isBusy}
              onPress={() => onConfirm(text)}
            />
          </View>
        </View>
      </View>
    </FullDialog>
  )
}
type CpfRequestModalProps = {
  visible: boolean
  isBusy: boolean
  onCancel: () => void
  onConfirm: (typed: string) => void
}

const box: ViewStyle = {
  width: '80%',
  padding: 16,
  borderRadius: 3,
  backgroundColor: 'white',
  // The keyboard takes the lower part of the screen.
  marginBottom: osName === 'ios' ? 300 : 100,
}
const greeting: TextStyle = { fontSize: 20, fontWeight: 'bold', color: 'black' }
const request: TextStyle = { fontSize: 14, color: '#666', marginTop: 8, marginBottom: 12 }
const answers: ViewStyle = { flexDirection: 'row', justifyContent: 'space-between', marginTop: 20 }
