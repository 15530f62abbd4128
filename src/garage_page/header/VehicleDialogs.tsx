import { AutomotiveModal, CarSelectComponent, GarageNotice } from '../../vertical_widgets'
import { useGaragePage } from '../GarageContext'
import { RemovalQuestion } from './RemovalQuestion'

export type DialogName = 'add' | 'remove'

/** The dialogs that change the garage. One that failed stays open, and says so; else the garage does. */
export function VehicleDialogs({ open, onHide }: VehicleDialogsProps) {
  const { vehicles, selected, add, remove, failure } = useGaragePage()
  const { notice, hideNotice } = vehicles
  return (
    <>
      <AutomotiveModal title="características do veículo" visible={open === 'add'} onHide={onHide}>
        <CarSelectComponent onSubmit={(choice) => add(choice, onHide)} />
        <GarageNotice kind={open === 'add' ? failure : undefined} onHide={hideNotice} />
      </AutomotiveModal>
      <AutomotiveModal
        title="Deseja realmente excluir o veículo?"
        visible={open === 'remove'}
        onHide={onHide}
      >
        <RemovalQuestion onConfirm={async () => selected && remove(selected._id, onHide)} onRefuse={onHide} />
        <GarageNotice kind={open === 'remove' ? failure : undefined} onHide={hideNotice} />
      </AutomotiveModal>
      <GarageNotice kind={open ? undefined : notice} onHide={hideNotice} />
    </>
  )
}
type VehicleDialogsProps = { open?: DialogName; onHide: () => void }
