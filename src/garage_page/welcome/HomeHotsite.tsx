import { Wrapper } from '../../design_kit'
import { GarageNotice } from '../../vertical_widgets'
import { useGaragePage } from '../GarageContext'
import { GarageFoot } from '../sections/GarageFoot'
import { GaragePublicationSlot } from '../sections/GaragePublicationSlot'
import { GarageAdvantages } from './GarageAdvantages'
import { GarageExplainer } from './GarageExplainer'
import { GarageWelcome } from './GarageWelcome'

/** The garage page of visitors, and of customers without vehicles. */
export function HomeHotsite() {
  const { vehicles, failure } = useGaragePage()
  const slot = (position: string) => <GaragePublicationSlot position={position} site="hotsite" />
  return (
    <Wrapper>
      <GarageWelcome />
      {slot('contenttop1')}
      <GarageExplainer />
      {slot('contenttop2')}
      <GarageAdvantages />
      {slot('contenttop3')}
      {slot('contentmiddle1')}
      {slot('contentmiddle2')}
      <GarageFoot />
      <GarageNotice kind={failure} onHide={vehicles.hideNotice} />
    </Wrapper>
  )
}
