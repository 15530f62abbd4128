import { useLoad } from '../core/loading'
import { RowList } from '../design_kit'
import { useDialog } from '../vertical_widgets'
import { loadShelves } from './api/loadShelves'
import { GarageHeader } from './header/GarageHeader'
import { VehicleDialogs, type DialogName } from './header/VehicleDialogs'
import { CompatibleCategories } from './sections/CompatibleCategories'
import { GarageFoot } from './sections/GarageFoot'
import { GaragePublicationSlot } from './sections/GaragePublicationSlot'
import { GarageRecommendationShelf } from './sections/GarageRecommendationShelf'

/** The garage of a customer with vehicles. */
export function HomeGarage() {
  const dialog = useDialog<DialogName>()
  const { state } = useLoad('shelves', loadShelves)
  const slot = (position: string) => <GaragePublicationSlot key={position} position={position} site="home" />
  return (
    <>
      <RowList>
        <GarageHeader key="header" onOpen={dialog.show} />
        <CompatibleCategories key="fipeCode" type="fipeCode" />
        <CompatibleCategories key="default" type="default" />
        {slot('contenttop1')}
        {slot('contenttop2')}
        {state.status === 'ready' &&
          state.data.map((shelf) => <GarageRecommendationShelf key={shelf.placement} {...shelf} />)}
        {slot('contenttop3')}
        {slot('contentmiddle1')}
        {slot('contentmiddle2')}
        <GarageFoot key="foot" />
      </RowList>
      <VehicleDialogs open={dialog.open} onHide={dialog.hide} />
    </>
  )
}
