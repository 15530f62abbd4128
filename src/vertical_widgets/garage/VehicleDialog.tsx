import { useState } from 'react'
import type { VehicleChoice } from '../vehicles/vehicle'
import { AutomotiveModal } from './AutomotiveModal'
import { CarSelectComponent } from './CarSelectComponent'
import { GarageNotice } from './GarageNotice'
import { GarageSelect } from './GarageSelect'
import { MissingVehicles } from './MissingVehicles'
import { hasVehicles, type Vehicles } from './useGarage'

/** The dialog in which customers choose one of their vehicles or name another, with the notices of its changes. */
export function VehicleDialog(props: VehicleDialogProps) {
  const { visible, onHide, vehicles, buttonText, saveOption, ...actions } = props
  const { garage, notice, hideNotice } = vehicles
  const [isNaming, setNaming] = useState(false)
  function hide() {
    setNaming(false)
    hideNotice()
    onHide()
  }
  async function consult(choice: VehicleChoice, isToSave: boolean) {
    const isFound = await actions.onConsult(choice, isToSave)
    if (isFound) setNaming(false)
    return isFound
  }
  return (
    <AutomotiveModal visible={visible} onHide={hide}>
      <MissingVehicles vehicles={vehicles} />
      {isNaming || !hasVehicles(garage) ? (
        <CarSelectComponent buttonText={buttonText} saveOption={saveOption} onSubmit={consult} />
      ) : (
        <GarageSelect
          garage={garage}
          onChoose={actions.onChoose}
          onRemove={actions.onRemove}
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
  vehicles: Vehicles
  buttonText: string
  /** Whether a vehicle that is named can be saved at once. */
  saveOption?: boolean
  onChoose: (id: string) => void
  onRemove: (id: string) => void
  /** Says whether there is such a vehicle. */
  onConsult: (choice: VehicleChoice, isToSave: boolean) => Promise<boolean>
}
