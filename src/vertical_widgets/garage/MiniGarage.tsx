import { useState } from 'react'
import type { SlugResult } from '../../core/api'
import { BrandManager } from '../../core/brand'
import { useOpener } from '../../core/links'
import { useLogin } from '../../core/session'
import { AutomotiveGarage } from './AutomotiveGarage'
import { onPressSeeCompatibility, type GarageRequest, type VehicleFilter } from './compatibility'

/** The garage above a listing of products for vehicles: choosing a vehicle narrows the listing to it. */
export function MiniGarage(props: MiniGarageProps) {
  const { filtered, filters, fipeCode, hasItems, makeGarageRequest, miniGarageType, slugResult } = props
  const { waiting, credentials } = useLogin((login) => login)
  const open = useOpener()
  const openTyres = (query = '') =>
    open({ deeplink: `${BrandManager.brand}://navigation/categoria/automotivo/pneus${query}` })
  // Set when the customer opens the page, whatever the listing becomes.
  const [page] = useState(() => {
    const isTireCategory = slugResult?.breadcrumb?.[1]?.id === '267052'
    return { isTireCategory, showMeasurement: isTireCategory && filtered && !hasItems }
  })
  return (
    <AutomotiveGarage
      contextName="category"
      credentials={{ id: credentials.customerId, token: credentials.token }}
      loadOnMount={!waiting}
      hasSelectedVehicle={Boolean(filtered)}
      // While the listing still loads, nothing is said of the vehicle.
      fipeCode={filtered && hasItems === undefined ? undefined : fipeCode}
      genericCategory={miniGarageType === 'fixed'}
      showMeasurement={page.showMeasurement}
      onPressSeeCompatibility={(vehicle) =>
        onPressSeeCompatibility({
          ...vehicle,
          makeGarageRequest,
          filtered,
          filters,
          hasItems,
          isTireCategory: page.isTireCategory,
        })
      }
      onPressRemoveFilter={props.onPressRemoveFilter}
      onPressMeasurements={() => openTyres()}
      onPressRedirectToTire={() => openTyres('?comboType=tire')}
      // The garage page is the first brand's, whichever brand runs.
      onPressBackToGarage={() => open({ deeplink: 'ovra://navigation/garagem' })}
    />
  )
}
type MiniGarageProps = {
  /** How the listing stands: narrowed to a vehicle, by which filters and code, and with products. */
  filtered?: boolean
  filters?: VehicleFilter[]
  fipeCode?: string
  hasItems?: boolean
  makeGarageRequest: GarageRequest
  /** "fixed" marks products for any vehicle. */
  miniGarageType: string
  slugResult?: SlugResult
  onPressRemoveFilter: () => void
}
