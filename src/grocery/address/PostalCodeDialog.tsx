import { useEffect, useState } from 'react'
import { logFailure } from '../../core/failures'
import { createRunner } from '../../core/loading'
import { maskCep, removeCepMask } from '../../offers'
import { showAlert } from '../../platform/alert'
import { openAppSettings } from '../../platform/appSettings'
import { DialogCard } from '../dialogs/DialogCard'
import type { DialogActions, DialogProperties } from '../dialogs/dialogRecords'
import { useGroceryDispatch } from '../store/GroceryState'
import { Button } from '../ui/Button'
import { InputField } from '../ui/InputField'
import { TextButton } from '../ui/TextButton'
import { Typography } from '../ui/Typography'
import { addressUpdateByPostalCode } from './addressRequests'
import { getCurrentAddress, useHasGeolocale } from './geolocation'

/** Asks a visitor for a postal code to deliver to. */
export function PostalCodeDialog({ cancelText = 'Cancelar', onConfirm, onDismiss }: PostalCodeDialogProps) {
  const dispatch = useGroceryDispatch()
  const [text, setText] = useState('')
  const canLocate = useHasGeolocale()
  const [isLocating, setLocating] = useState(false)
  // Typing a postal code, or closing the dialog, cancels the search for the position.
  const [searches] = useState(() => createRunner(setText))
  useEffect(() => searches.cancel, [searches])
  async function locate() {
    const search = searches.begin()
    setLocating(true)
    try {
      const { postal_code } = await getCurrentAddress()
      if (postal_code) search.write(typed(postal_code))
      else if (search.isCurrent()) showAlert('', 'Não foi possível utilizar a localização atual')
    } catch (failure) {
      logFailure('getCurrentAddress error: ', failure)
      if (search.isCurrent()) tellLocationIsOff()
    }
    if (search.isCurrent()) setLocating(false)
  }
  return (
    <DialogCard>
      <Typography role="heading" preset="subtitle" textAlign="center">
        Informe o seu CEP
      </Typography>
      <InputField
        testID="INPUT_MODAL_POSTALCODE"
        label="CEP"
        placeholder="00000-000"
        autoFocus
        keyboardType="number-pad"
        maxLength={9}
        format={typed}
        value={text}
        onChangeText={(next) => {
          searches.cancel()
          setLocating(false)
          setText(next)
        }}
      />
      {canLocate && (
        <Button
          outline
          noBorder
          icon="ICON_GPS"
          text="Usar minha localização"
          isBusy={isLocating}
          // The promise isn't returned: a cancelled search, which the device may never end, would block the next one.
          onPress={() => void locate()}
        />
      )}
      <Button
        flat
        testID="BTN_MODAL_POSTALCODE_SUBMIT"
        text="Continuar"
        disabled={text.length < 9}
        onPress={() => dispatch(addressUpdateByPostalCode(text, onConfirm))}
      />
      <TextButton
        testID="BTN_MODAL_POSTALCODE_CANCEL"
        text={cancelText}
        look={{ fontWeight: 'bold' }}
        onPress={onDismiss}
      />
    </DialogCard>
  )
}
type PostalCodeDialogProps = DialogProperties['POSTAL_CODE'] & DialogActions

const typed = (text: string) => maskCep(removeCepMask(text).slice(0, 8))

const tellLocationIsOff = () =>
  showAlert('Localização desabilidade', 'Para usar a localização você deve habilitar nas configurações', [
    { text: 'Cancelar', style: 'cancel' },
    { text: 'Abrir configurações', onPress: () => void openAppSettings() },
  ])
