import { useState } from 'react'
import { Link, Text, View } from '../../design_kit'
import type { Garage, VehicleChoice } from '../services/vehicle'
import { AutomotiveModal } from './AutomotiveModal'
import { CarSelectComponent } from './CarSelectComponent'
import { GarageNotice } from './GarageNotice'
import { GarageSelect } from './GarageSelect'
import type { useGarage } from './useGarage'

/** The dialog in which customers choose one of their vehicles or name another, with the notices of its changes. */
export function VehicleDialog(props: VehicleDialogProps) {
  const { visible, onHide, vehicles, buttonText, onChoose, onRemove, onConsult } = props
  const { garage = noGarage, notice, hideNotice } = vehicles
  const [isNaming, setNaming] = useState(false)
  const [isBusy, setBusy] = useState(false)
  const [warning, setWarning] = useState<string>()

  function hide() {
    setNaming(false)
    setWarning(undefined)
    onHide()
  }
  async function consult(choice: VehicleChoice) {
    setBusy(true)
    setWarning(undefined)
    const isFound = await onConsult(choice)
    setBusy(false)
    if (isFound) setNaming(false)
    else setWarning('Não foi possível consultar este veículo. Tente novamente.')
  }
  const hasVehicles = garage.vehicles.length > 0 || garage.history.length > 0
  return (
    <AutomotiveModal visible={visible} onHide={hide}>
      {garage.isIncomplete && <MissingVehicles onRetry={() => void vehicles.load()} />}
      {isNaming || !hasVehicles ? (
        <CarSelectComponent
          buttonText={buttonText}
          loading={isBusy}
          warning={warning}
          onSubmit={(choice) => void consult(choice)}
        />
      ) : (
        <GarageSelect
          garage={garage}
          onChoose={onChoose}
          onRemove={onRemove}
          onSave={(id) => void vehicles.save(id)}
          onNewVehicle={() => setNaming(true)}
        />
      )}
      <GarageNotice kind={notice} onHide={hideNotice} />
    </AutomotiveModal>
  )
}
type VehicleDialogProps = {
  visible: boolean
  onHide: () => void
  vehicles: ReturnType<typeof useGarage>
  buttonText: string
  onChoose: (id: string) => void
  onRemove: (id: string) => void
  /** Says whether there is such a vehicle. */
  onConsult: (choice: VehicleChoice) => Promise<boolean>
}

const noGarage: Garage = { vehicles: [], history: [] }

/** Stands where the customer's saved vehicles could not be loaded. */
export const MissingVehicles = ({ onRetry }: { onRetry: () => void }) => (
  <View style={{ marginBottom: 15 }}>
    <Text size="xs">Não foi possível carregar os veículos da sua garagem.</Text>
    <Link size="xs" onPress={onRetry}>
      Tentar novamente
    </Link>
  </View>
)
