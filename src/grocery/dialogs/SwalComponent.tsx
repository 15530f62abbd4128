import { useState } from 'react'
import { Button, Text, TextField } from '../../design_kit'
import type { DialogActions, DialogProperties } from './dialogRecords'
import { DialogCard } from './DialogCard'

/** A message or a question. */
export function SwalComponent(props: DialogProperties['SWAL'] & DialogActions) {
  const { title, text, showInput, inputLabel = '', okButtonText = 'Continuar' } = props
  const { showCancelButton, cancelButtonText = 'Cancelar', onConfirm, onDismiss } = props
  const [typed, setTyped] = useState('')
  return (
    <DialogCard>
      {title && (
        <Text strong size="lg" textAlign="center">
          {title.trim()}
        </Text>
      )}
      {text && (
        <Text size="sm" textAlign="center">
          {text}
        </Text>
      )}
      {showInput && <TextField placeholder={inputLabel} hint={null} onChangeText={setTyped} />}
      <Button
        testID="BTN_SWAL_CONFIRM"
        variant="primary"
        value={okButtonText}
        onPress={() => onConfirm(typed)}
      />
      {showCancelButton && (
        <Button
          testID="BTN_DISMISS_CONFIRM"
          variant="fakeButton"
          value={cancelButtonText}
          onPress={onDismiss}
        />
      )}
    </DialogCard>
  )
}
