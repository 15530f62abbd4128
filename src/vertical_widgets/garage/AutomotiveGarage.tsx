import type { ViewStyle } from 'react-native'
import { Loading, View } from '../../design_kit'
import { getMeasurementsFilters, tyreListing } from '../vehicles/tyreListing'
import type { GarageContext } from './alertTexts'
import { BriefInvitation } from './BriefInvitation'
import { GarageLink } from './GarageLink'
import { Invitation } from './Invitation'
import { MissingVehicles } from './MissingVehicles'
import { useMiniGarage, type GarageHost } from './useMiniGarage'
import { VehicleDialog } from './VehicleDialog'
import { VerdictLine } from './VerdictLine'

/** Tells whether the customer's vehicle fits the listing or product below, and lets them choose another. */
export function AutomotiveGarage(props: AutomotiveGarageProps) {
  const { contextName = 'category', showMeasurement, redirect, onPressMeasurements, ...rest } = props
  const { isBrief, saveOption, ...host } = rest
  const { onPressBackToGarage, onPressRedirectToTire } = host
  const { alertType, dialog, vehicles, ...garage } = useMiniGarage(host)
  const { selected } = vehicles.garage ?? {}
  const choose = () => dialog.show('vehicles')

  if (!alertType || !vehicles.garage)
    return (
      <View style={alert}>
        {vehicles.hasFailed ? <MissingVehicles vehicles={vehicles} onRetry={garage.start} /> : <Loading />}
      </View>
    )

  function showTyres() {
    const path = tyreListing(getMeasurementsFilters(selected?.measurements))
    if (onPressMeasurements) onPressMeasurements(selected?.fipeCode)
    else if (path) redirect?.(path)
  }
  const isListing = contextName === 'category'
  const isIncompatible = alertType !== 'choose' && alertType !== 'compatible'
  const offersTyres = isIncompatible && showMeasurement && selected?.fipeCode
  const hasMeasures = Boolean(selected?.measurements?.length)
  return (
    <View style={alert}>
      {alertType === 'choose' && isBrief && <BriefInvitation context={contextName} onPress={choose} />}
      {alertType === 'choose' && !isBrief && (
        <Invitation
          vehicle={selected}
          onChoose={choose}
          onShow={() => garage.choose(selected?._id)}
          onGarage={() => onPressBackToGarage?.()}
        />
      )}
      {alertType !== 'choose' && (
        <VerdictLine
          verdict={alertType}
          context={contextName}
          vehicle={selected}
          onPress={isListing && alertType !== 'genericProduct' ? choose : undefined}
          onRemove={isListing && alertType === 'compatible' ? garage.removeFilter : undefined}
        />
      )}
      {offersTyres && hasMeasures && <GarageLink onPress={showTyres}>ver pneus compatíveis</GarageLink>}
      {offersTyres && !hasMeasures && alertType === 'incompatibleWarning' && (
        <GarageLink onPress={() => onPressRedirectToTire?.()}>procurar por medida</GarageLink>
      )}
      {selected?.fipeCode && alertType !== 'choose' && alertType !== 'genericProduct' && (
        <GarageLink onPress={choose}>consultar outro veículo</GarageLink>
      )}
      <VehicleDialog
        visible={Boolean(dialog.open)}
        onHide={dialog.hide}
        vehicles={vehicles}
        buttonText="ver produtos compatíveis"
        saveOption={saveOption}
        onChoose={garage.choose}
        onRemove={garage.remove}
        onConsult={garage.consult}
      />
    </View>
  )
}
export type AutomotiveGarageProps = GarageHost & {
  contextName?: GarageContext
  /** Makes the invitation one line. */
  isBrief?: boolean
  /** Lets customers save a vehicle that they name here. */
  saveOption?: boolean
  /** Whether the page has to do with tyres, so that a misfit leads to fitting ones. */
  showMeasurement?: boolean
  /** Opens a path of the site. */
  redirect?: (path: string) => void
  /** Opens the tyres of a vehicle in the host's own way. */
  onPressMeasurements?: (fipeCode?: string) => void
  /** Opens the search for tyres by their measure. */
  onPressRedirectToTire?: () => void
  onPressBackToGarage?: () => void
}

const alert: ViewStyle = {
  padding: 10,
  backgroundColor: 'white',
  borderBottomWidth: 1,
  borderBottomColor: '#ccc',
}
