import { ScrollView, type ViewStyle } from 'react-native'
import { Button } from '../../design_kit'
import { groceryTheme } from '../ui/groceryTheme'
import { Typography } from '../ui/Typography'
import type { AddressField } from './addressForm'
import { AddressInput, type AddressInputProps } from './AddressInput'
import { useAddressForm } from './useAddressForm'

/** A new address, or changes to one. */
export function AddressForm({ onSave }: { onSave: () => void }) {
  const { values, faults, change, leave, save } = useAddressForm(onSave)
  const input = (field: AddressField, look: Pick<AddressInputProps, 'label' | 'mask' | 'testID'>) => (
    <AddressInput
      {...look}
      value={values[field]}
      fault={faults[field]}
      onChange={(text) => change(field, text)}
      onBlur={() => leave(field)}
    />
  )
  return (
    <ScrollView keyboardShouldPersistTaps="handled" style={{ flex: 1 }} contentContainerStyle={form}>
      {input('postal_code', { label: 'CEP', mask: '99999-999', testID: 'INPUT_ADDRESS_FORM_POSTALCODE' })}
      {input('street_name', { label: 'Rua', testID: 'ADDRESS_FORM_STREETNAME' })}
      {input('zone', { label: 'Bairro', testID: 'ADDRESS_FORM_ZONE' })}
      {input('street_number', { label: 'Numero', mask: '999999', testID: 'INPUT_ADDRESS_FORM_STREETNUMBER' })}
      {input('additional_info', { label: 'Detalhes (apto, sala, etc)', testID: 'INPUT_ADDRESS_FORM_INFO' })}
      <Typography fontWeight="bold" style={{ marginTop: 10 }}>
        Nome do endereço
      </Typography>
      <Typography>
        Para facilitar em futuras compras, você pode escolher um nome para cada endereço
      </Typography>
      {input('name', { label: 'Casa, Trabalho, etc...', testID: 'INPUT_ADDRESS_FORM_NAME' })}
      <Button
        testID="BTN_ADDRESS_FORM_SUBMIT"
        variant="primary"
        value="Salvar endereço"
        disabled={Object.keys(faults).length > 0}
        onPress={save}
        style={{ marginTop: 10 }}
      />
    </ScrollView>
  )
}

const form: ViewStyle = { padding: groceryTheme.spacing.md, gap: 6 }
