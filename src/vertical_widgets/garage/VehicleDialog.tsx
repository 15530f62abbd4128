import { useState } from 'react'
import type { VehicleChoice } from '../vehicles/vehicle'
import { AutomotiveModal } from './AutomotiveModal'
import { CarSelectComponent } from './CarSelectComponent'
import { GarageNotice } from './GarageNotice'
import { GarageSelect } from './GarageSelect'
import { MissingVehicles } from './MissingVehicles'
import { hasVehicles, type Vehicles } from './useGarage'

/** The dialog in which customers choose one of their vehicles or name another, with the notices of its changes. */
export function VehicleDialog({ visible, onHide, ...choice }: VehicleDialogProps) {
  const { notice, hideNotice } = choice.vehicles
  function hide() {
    hideNotice()
    onHide()
  }
  return (
    <AutomotiveModal visible={visible} onHide={hide}>
      <VehicleChoices {...choice} />
      <GarageNotice kind={notice} onHide={hideNotice} />
    </AutomotiveModal>
  )
}

/** Each opening begins with the vehicles that there are. */
function VehicleChoices({ vehicles, buttonText, saveOption, ...actions }: ChoicesProps) {
  const { garage } = vehicles
  const [isNaming, setNaming] = useState(false)
  async function consult(choice: VehicleChoice, isToSave: boolean) {
    const isFound = await actions.onConsult(choice, isToSave)
    if (isFound) setNaming(false)
    return isFound
  }
  return (
    <>
      <MissingVehicles vehicles={vehicles} />
      {isNaming || !hasVehicles(garage) ? (
        <CarSelectComponent buttonText={buttonText} saveOption={saveOption} onSubmit={consult} />
      ) : (
        <GarageSelect
          garage={garage}
          onChoose={actions.onChoose}
          onRemove={actions.onRemove}
          onSave={vehicles.save}
          onNewVehicle={() => setNaming(true)}
        />
      )}
    </>
  )
}
type ChoicesProps = {
  vehicles: Vehicles
  buttonText: string
  /** Whether a vehicle that is named can be saved at once. */
  saveOption?: boolean
  onChoose: (id: string) => Promise<unknown>
  onRemove: (id: string) => Promise<unknown>
  /** Says whether there is such a vehicle. */
  onConsult: (choice: VehicleChoice, isToSave: boolean) => Promise<boolean>
}
type VehicleDialogProps = ChoicesProps & { visible: boolean; onHide: () => void }
