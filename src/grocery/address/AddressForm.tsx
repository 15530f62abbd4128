import { ScrollView, type ViewStyle } from 'react-native'
import { Button } from '../ui/Button'
import { Form } from '../ui/Form'
import { groceryTheme } from '../ui/groceryTheme'
import { InputField } from '../ui/InputField'
import { Typography } from '../ui/Typography'
import { useAddressForm } from './useAddressForm'

/** A new address, or changes to one. */
export function AddressForm({ onSave }: { onSave: () => void }) {
  const { input, isFaulty, save } = useAddressForm(onSave)
  return (
    <ScrollView keyboardShouldPersistTaps="handled" style={{ flex: 1 }} contentContainerStyle={page}>
      <Form>
        <InputField
          label="CEP"
          keyboardType="number-pad"
          testID="INPUT_ADDRESS_FORM_POSTALCODE"
          {...input('postal_code')}
        />
        <InputField label="Rua" testID="ADDRESS_FORM_STREETNAME" {...input('street_name')} />
        <InputField label="Bairro" testID="ADDRESS_FORM_ZONE" {...input('zone')} />
        <InputField
          label="Numero"
          keyboardType="number-pad"
          testID="INPUT_ADDRESS_FORM_STREETNUMBER"
          {...input('street_number')}
        />
        <InputField
          label="Detalhes (apto, sala, etc)"
          testID="INPUT_ADDRESS_FORM_INFO"
          {...input('additional_info')}
        />
        <Typography fontWeight="bold" style={{ marginTop: 20, marginBottom: 5 }}>
          Nome do endereço
        </Typography>
        <Typography>
          Para facilitar em futuras compras, você pode escolher um nome para cada endereço
        </Typography>
        <InputField label="Casa, Trabalho, etc..." testID="INPUT_ADDRESS_FORM_NAME" {...input('name')} />
      </Form>
      <Button
        testID="BTN_ADDRESS_FORM_SUBMIT"
        text="Salvar endereço"
        disabled={isFaulty}
        onPress={save}
        style={{ marginTop: 20 }}
      />
    </ScrollView>
  )
}

const page: ViewStyle = { padding: groceryTheme.spacing.md, paddingTop: groceryTheme.spacing.sm }
