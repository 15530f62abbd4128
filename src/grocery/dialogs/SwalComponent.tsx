/*
 * Draws a card with whatever it is given of icon, title, text and input, then a confirm button
 * and, where asked for, a cancel button. It neither closes itself nor touches the store: presses
 * only call onConfirm and onDismiss. That lets the same card serve in the dialog table under SWAL
 * and inside LoginFailedDialog.
 */
import { useState } from 'react'
import { View } from 'react-native'
import { Button } from '../ui/Button'
import { groceryTheme } from '../ui/groceryTheme'
import { InputField } from '../ui/InputField'
import { SvgIcon } from '../ui/SvgIcon'
import { Typography } from '../ui/Typography'
import type { DialogActions, DialogProperties } from './dialogRecords'
import { DialogCard } from './DialogCard'

/** A message or a question. */
export function SwalComponent(props: DialogProperties['SWAL'] & DialogActions) {
  const { icon, iconSize = 125, title, text, showInput, inputLabel, okButtonText = 'Continuar' } = props
  const { showCancelButton, cancelButtonText = 'Cancelar', onConfirm, onDismiss } = props
  // onConfirm gets this state even when no input shows; it is then still the empty string, not
  // undefined.
  const [typed, setTyped] = useState('')
  return (
    <DialogCard>
      {icon && (
        <View style={{ alignItems: 'center' }}>
          <SvgIcon icon={icon} size={iconSize} />
        </View>
      )}
      {title && (
        <Typography role="heading" preset="title" textAlign="center">
          {title.trim()}
        </Typography>
      )}
      {text && <Typography textAlign="center">{text}</Typography>}
      {showInput && <InputField label={inputLabel} value={typed} onChangeText={setTyped} />}
      <Button flat testID="BTN_SWAL_CONFIRM" text={okButtonText} onPress={() => onConfirm(typed)} />
      {showCancelButton && (
        <Button
          flat
          testID="BTN_DISMISS_CONFIRM"
          color={groceryTheme.colors.grey}
          textColor={groceryTheme.colors.black}
          text={cancelButtonText}
          onPress={onDismiss}
        />
      )}
    </DialogCard>
  )
}
