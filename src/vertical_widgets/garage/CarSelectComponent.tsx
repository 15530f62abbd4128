import { useState } from 'react'
import type { ViewStyle } from 'react-native'
import { Alert, Button, Link, Option, Select, View } from '../../design_kit'
import type { VehicleChoice } from '../services/vehicle'
import { useVehicleChoice } from './useVehicleChoice'

/** The form in which a customer names a vehicle by maker, year and model. */
export function CarSelectComponent({ buttonText = 'salvar na garagem', onSubmit }: CarSelectProps) {
  const { steps, complete } = useVehicleChoice()
  const [state, setState] = useState<'busy' | 'failed'>()
  async function submit(choice: VehicleChoice) {
    setState('busy')
    setState((await onSubmit(choice)) ? undefined : 'failed')
  }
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
      {state === 'failed' && (
        <Alert variant="warning" style={{ marginBottom: 12 }}>
          Não foi possível consultar este veículo. Tente novamente.
        </Alert>
      )}
      <Button
        variant="primary"
        size="lg"
        value={buttonText}
        loading={state === 'busy'}
        disabled={!complete}
        onPress={() => complete && void submit(complete)}
        style={{ marginTop: 15 }}
      />
    </View>
  )
}
type CarSelectProps = {
  buttonText?: string
  /** Says whether there is such a vehicle. */
  onSubmit: (choice: VehicleChoice) => Promise<boolean>
}

const field: ViewStyle = { marginBottom: 5 }
