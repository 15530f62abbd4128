import type { ViewStyle } from 'react-native'
import { Button, Loading, Svg, Text, Touchable, View } from '../../design_kit'
import { isKnown } from '../garage/useOwner'
import { MissingVehicles } from '../garage/MissingVehicles'
import { VehicleDialog } from '../garage/VehicleDialog'
import { vehicleName } from '../vehicles/vehicle'
import { useTyreSearch, type TyreSearch } from './useTyreSearch'
import { VehicleFields } from './VehicleFields'

/** Finds tyres for the customer's vehicle, or for one that they name. */
export function CarSelectCombo(props: CarSelectComboProps) {
  const finder = useTyreSearch(props)
  const { vehicles, isSearching, dialog } = finder
  const { garage, owner } = vehicles
  if (!garage)
    return (
      <View style={waiting}>
        {vehicles.hasFailed ? <MissingVehicles vehicles={vehicles} /> : <Loading size="lg" />}
      </View>
    )

  const { selected } = garage
  if (!selected || !isKnown(owner))
    return <VehicleFields isSearching={isSearching} onSubmit={finder.submit} />
  return (
    <View style={{ padding: 10 }}>
      <Touchable accessibilityHint="Escolhe outro veículo" onPress={() => dialog.show('vehicles')}>
        <View inline style={car}>
          <Text numberOfLines={1} style={{ flex: 1, color: '#333', fontSize: 14 }}>
            {vehicleName(selected)}
          </Text>
          <Svg image="icon-down" width={16} height={16} fill="#666" />
        </View>
      </Touchable>
      <Button
        variant="primary"
        fullWidth
        value="Ver pneus compatíveis"
        loading={isSearching}
        onPress={() => finder.search(selected)}
        style={{ marginTop: 15 }}
      />
      <VehicleDialog
        visible={Boolean(dialog.open)}
        onHide={dialog.hide}
        vehicles={vehicles}
        buttonText="ver compatibilidade"
        saveOption={props.saveOption}
        onChoose={finder.choose}
        onRemove={finder.remove}
        onConsult={finder.consult}
      />
    </View>
  )
}
export type CarSelectComboProps = TyreSearch & {
  /** Lets customers save a vehicle that they name in the dialog. */
  saveOption?: boolean
}

const waiting: ViewStyle = { minHeight: 100, padding: 10, alignItems: 'center', justifyContent: 'center' }
const car: ViewStyle = {
  height: 40,
  alignItems: 'center',
  borderBottomWidth: 1,
  borderBottomColor: '#ccc',
}
