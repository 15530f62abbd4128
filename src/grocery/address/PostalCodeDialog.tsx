import { useState } from 'react'
import type { TextStyle } from 'react-native'
import { logFailure } from '../../core/failures'
import { Button, TextField } from '../../design_kit'
import { maskCep, removeCepMask } from '../../offers'
import { showAlert } from '../../platform/alert'
import { openAppSettings } from '../../platform/appSettings'
import { DialogCard } from '../dialogs/DialogCard'
import type { DialogActions, DialogProperties } from '../dialogs/dialogRecords'
import { useGroceryDispatch } from '../store/GroceryState'
import { Typography } from '../ui/Typography'
import { addressUpdateByPostalCode } from './addressRequests'
import { getCurrentAddress, useHasGeolocale } from './geolocation'

const mask = '99999-999'

/** Asks a visitor for a postal code to deliver to. */
export function PostalCodeDialog({ cancelText = 'Cancelar', onConfirm, onDismiss }: PostalCodeDialogProps) {
  const dispatch = useGroceryDispatch()
  const [text, setText] = useState('')
  const canLocate = useHasGeolocale()
  async function locate() {
    try {
      const { postal_code } = await getCurrentAddress()
      if (postal_code) setText(maskCep(removeCepMask(postal_code)))
      else showAlert('', 'Não foi possível utilizar a localização atual')
    } catch (failure) {
      logFailure('getCurrentAddress error: ', failure)
      showAlert('Localização desabilidade', 'Para usar a localização você deve habilitar nas configurações', [
        { text: 'Cancelar', style: 'cancel' },
        { text: 'Abrir configurações', onPress: () => void openAppSettings() },
      ])
    }
  }
  return (
    <DialogCard>
      <Typography role="heading" preset="subtitle" textAlign="center">
        Informe o seu CEP
      </Typography>
      <TextField
        testID="INPUT_MODAL_POSTALCODE"
        accessibilityLabel="CEP"
        placeholder="00000-000"
        autoFocus
        keyboardType="number-pad"
        maskInput={mask}
        value={text}
        hint={null}
        onChangeText={(typed) => setText(maskCep(removeCepMask(typed).slice(0, 8)))}
        style={centred}
      />
      {canLocate && (
        <Button variant="fakeButton" value="Usar minha localização" onPress={() => void locate()} />
      )}
      <Button
        testID="BTN_MODAL_POSTALCODE_SUBMIT"
        variant="primary"
        value="Continuar"
        disabled={text.length < mask.length}
        onPress={() => void dispatch(addressUpdateByPostalCode(text, onConfirm))}
      />
      <Button
        testID="BTN_MODAL_POSTALCODE_CANCEL"
        variant="fakeButton"
        value={cancelText}
        onPress={onDismiss}
      />
    </DialogCard>
  )
}
type PostalCodeDialogProps = DialogProperties['POSTAL_CODE'] & DialogActions

const centred: TextStyle = { textAlign: 'center' }
