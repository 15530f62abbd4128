import { useState } from 'react'
import { useLoad } from '../../../core/loading'
import { MiniGarage, type GarageRequest } from '../../../vertical_widgets'
import { useHotsitePage, useHotsiteState } from '../state/HotsitePageContext'
import { clearGarageFilters, getMiniGarageFeature, makeGarageRequest } from './garageActions'
import { checkGarageFiltered, vehicleFilter } from './vehicleFilter'

const vehicles = '226855'

/** The customer's vehicles, above what is sold for them. */
export function GarageHeader() {
  const page = useHotsitePage()
  const { screenProps } = page.props
  const { slugResult, ...filter } = useHotsiteState((state) => ({
    slugResult: state.slugResult,
    ...vehicleFilter(state),
  }))
  const ids = slugResult?.breadcrumb?.map(({ id }) => id) ?? []
  const categoryIds = ids[0] === vehicles ? ids.join(',') : ''
  const { state } = useLoad(categoryIds, () => getMiniGarageFeature(page, categoryIds))
  const kind = state.status === 'ready' ? state.data : undefined

  // Whether a vehicle fits a page that came narrowed to one is known only once its products have loaded.
  const isListed = useHotsiteState(
    (state) => Boolean(state.slugResult) && !(checkGarageFiltered(state) && state.loadingFirstProductCells),
  )
  const [wasListed, setListed] = useState(false)
  if (isListed && !wasListed) setListed(true)

  const request: GarageRequest = (...filter) => makeGarageRequest(page, ...filter)
  if (!wasListed || screenProps.configs.miniGarage === 'false' || (kind !== 'eligible' && kind !== 'fixed'))
    return null
  return (
    <MiniGarage
      {...filter}
      miniGarageType={kind}
      makeGarageRequest={request}
      onPressRemoveFilter={() => clearGarageFilters(page)}
      slugResult={slugResult}
    />
  )
}
