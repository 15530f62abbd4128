import { useState } from 'react'
import type { ViewStyle } from 'react-native'
import { Button, Checkbox, View } from '../../design_kit'
import { useVehicleChoice } from '../garage/useVehicleChoice'
import type { VehicleChoice } from '../vehicles/vehicle'
import { VehicleField } from './VehicleField'

/** The finder's form for a vehicle that isn't in the garage yet. */
export function VehicleFields({ isSearching, onSubmit }: VehicleFieldsProps) {
  const { steps, complete } = useVehicleChoice()
  const [isToSave, setToSave] = useState(false)
  return (
    <View style={form}>
      {steps.map((field) => (
        <VehicleField
          key={field.step}
          {...field}
          isClosed={isSearching || field.options.length === 0}
          isLast={field.step === 'model'}
        />
      ))}
      <View style={{ marginTop: 15 }}>
        <Checkbox
          checked={isToSave}
          label="Salvar veículo na Garagem"
          onChange={() => setToSave(!isToSave)}
        />
        <Button
          variant="primary"
          fullWidth
          value="Ver pneus compatíveis"
          loading={isSearching}
          onPress={() => onSubmit(complete, isToSave)}
        />
      </View>
    </View>
  )
}
type VehicleFieldsProps = {
  isSearching: boolean
  onSubmit: (choice: VehicleChoice | undefined, isToSave: boolean) => Promise<unknown>
}

const form: ViewStyle = { padding: 10 }
