import { useEffect } from 'react'
import { MiniGarage, type GarageRequest } from '../../../vertical_widgets'
import { useHotsitePage, useHotsiteState } from '../state/HotsitePage'
import { clearGarageFilters, getMiniGarageFeature, makeGarageRequest } from './garageActions'
import { vehicleFilter } from './vehicleFilter'

const vehicles = '226855'

/** The customer's vehicles, above what is sold for them. */
export function GarageHeader() {
  const page = useHotsitePage()
  const { screenProps } = page.props
  const { kind, slugResult, ...filter } = useHotsiteState((state) => ({
    kind: state.miniGarageType,
    slugResult: state.slugResult,
    ...vehicleFilter(state),
  }))
  const ids = slugResult?.breadcrumb?.map(({ id }) => id) ?? []
  const categoryIds = ids[0] === vehicles ? ids.join(',') : ''
  useEffect(() => {
    if (categoryIds) void getMiniGarageFeature(page, categoryIds)
  }, [page, categoryIds])

  const request: GarageRequest = (...filter) => makeGarageRequest(page, ...filter)
  if (screenProps.configs.miniGarage === 'false' || (kind !== 'eligible' && kind !== 'fixed')) return null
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
