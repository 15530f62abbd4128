import type { ViewStyle } from 'react-native'
import { Alert, Button, Link, Option, Select, View } from '../../design_kit'
import type { VehicleChoice } from '../services/vehicle'
import { useVehicleChoice } from './useVehicleChoice'

/** The form in which a customer names a vehicle by maker, year and model. */
export function CarSelectComponent(props: CarSelectProps) {
  const { buttonText = 'salvar na garagem', loading, warning, onSubmit } = props
  const { steps, complete } = useVehicleChoice()
  return (
    <View>
      {steps.map(({ step, name, value, options, choose, retry }) => (
        <View key={step} style={field}>
          <Select
            mode="custom"
            size="lg"
            placeholderText={name}
            hint={null}
            autocomplete
            autoCompletePlaceholder={`Pesquise por ${name}`}
            onSelect={(chosen) => choose(String(chosen))}
          >
            {options.map((option) => (
              <Option key={option} value={option} label={option} isSelected={option === value} />
            ))}
          </Select>
          {retry && <Link onPress={retry}>Não foi possível carregar. Tentar novamente</Link>}
        </View>
      ))}
      {warning && (
        <Alert variant="warning" style={{ marginBottom: 12 }}>
          {warning}
        </Alert>
      )}
      <Button
        variant="primary"
        size="lg"
        value={buttonText}
        loading={loading}
        disabled={!complete}
        onPress={() => complete && onSubmit(complete)}
        style={{ marginTop: 15 }}
      />
    </View>
  )
}
type CarSelectProps = {
  buttonText?: string
  loading?: boolean
  /** What went wrong with the vehicle named last. */
  warning?: string
  onSubmit: (choice: VehicleChoice) => void
}

const field: ViewStyle = { marginBottom: 5 }
