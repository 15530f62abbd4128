import { useRef } from 'react'
import type { ViewStyle } from 'react-native'
import { orElse } from '../../core/failures'
import { Button, Link, Text, Touchable, View } from '../../design_kit'
import { vehicleName, type Garage, type Vehicle } from '../vehicles/vehicle'
import { green, RoundMark } from './RoundMark'

/** The customer's vehicles and those looked at of late, to choose from. */
export function GarageSelect({ garage, onChoose, onRemove, onSave, onNewVehicle }: GarageSelectProps) {
  const { vehicles, history, selected } = garage
  const last = useRef<string>(undefined)
  /** The latest press wins; repeated presses on one vehicle count once. */
  async function choose(id: string) {
    if (last.current === id) return
    last.current = id
    await orElse('onChoose error: ', undefined, () => onChoose(id))
    if (last.current === id) last.current = undefined
  }
  const row = (vehicle: Vehicle, key: string, action: string, onAction: (id: string) => Promise<unknown>) => (
    <View key={key} style={box}>
      <Touchable onPress={() => void choose(vehicle._id)}>
        <View inline style={choice}>
          <RoundMark size={25} {...(isSame(vehicle, selected) && chosen)} />
          <Text size="xs" style={{ flex: 1 }}>
            {vehicleName(vehicle)}
          </Text>
        </View>
      </Touchable>
      <View style={actions}>
        <Link
          size="xs"
          accessibilityLabel={`${action} ${vehicleName(vehicle)}`}
          onPress={() => onAction(vehicle._id)}
        >
          {action}
        </Link>
      </View>
    </View>
  )
  return (
    <View>
      {vehicles.map((vehicle) => row(vehicle, vehicle._id, 'excluir', onRemove))}
      {vehicles.length > 0 && history.length > 0 && <View style={line} />}
      {history.length > 0 && (
        <Text size="xs" style={{ marginVertical: 10 }}>
          Consultados recentemente
        </Text>
      )}
      {history.map((vehicle, place) => row(vehicle, `recent-${place}`, 'salvar', onSave))}
      <Button variant="primary" value="Consultar novo veículo" onPress={onNewVehicle} />
    </View>
  )
}
type GarageSelectProps = {
  garage: Garage
  onChoose: (id: string) => Promise<unknown>
  onRemove: (id: string) => Promise<unknown>
  onSave: (id: string) => Promise<unknown>
  onNewVehicle: () => void
}

/** Vehicles of one code are one to the shop, whatever their year. */
const isSame = ({ fipeCode }: Vehicle, selected?: Vehicle) =>
  fipeCode !== undefined && fipeCode === selected?.fipeCode

const chosen = { icon: 'icon-check', color: green }
const box: ViewStyle = { minHeight: 85, marginBottom: 10, borderWidth: 1, borderColor: '#ccc' }
const choice: ViewStyle = {
  alignItems: 'center',
  columnGap: 10,
  minHeight: 48,
  paddingVertical: 10,
  paddingHorizontal: 5,
}
const actions: ViewStyle = { padding: 10, borderTopWidth: 1, borderTopColor: '#ccc' }
const line: ViewStyle = { marginTop: 20, marginBottom: 15, borderTopWidth: 1, borderTopColor: '#ccc' }
