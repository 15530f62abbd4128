import { logFailure } from '../../core/failures'

/** What narrows a listing to a vehicle: its code, or a measure of its tyres. */
export type VehicleFilter = { id: string; value: string | string[] }
/** Narrows the listing; it rejects where nothing in it fits. */
export type GarageRequest = (query: string, filters: VehicleFilter[], fipeCode?: string) => Promise<unknown>

export type CompatibilityQuestion = {
  fipeCode?: string
  measurements?: { value: string }[]
  /** Narrow the listing to the vehicle, and don't just judge what it shows. */
  applyFilter?: boolean
  makeGarageRequest: GarageRequest
  /** How the listing stands: narrowed to a vehicle, by which filters, and with products. */
  filtered?: boolean
  filters?: VehicleFilter[]
  hasItems?: boolean
  isTireCategory?: boolean
}

const measureId = 'dovrik[MEDIDA]'
const codeId = 'dovrik[CODIGOFIPE]'
/** Stands for products that fit any vehicle. */
const anyVehicle = '000000-0'

export const hasMeasurementFilter = (filters: readonly VehicleFilter[] = []) =>
  filters.some(({ id }) => id === measureId)

export function isMeasurementCompatible({ filters = [], measurements = [] }: Measured) {
  const wanted = filters.filter(({ id }) => id === measureId).flatMap(({ value }) => value)
  return measurements.some(({ value }) => wanted.includes(value))
}
type Measured = Pick<CompatibilityQuestion, 'filters' | 'measurements'>

/** Whether a vehicle fits a listing: true, or null while there is nothing to judge. A misfit rejects with its kind. */
export async function onPressSeeCompatibility(question: CompatibilityQuestion) {
  const { fipeCode, measurements = [], applyFilter, filters = [], filtered, hasItems } = question
  if (!fipeCode && !measurements.length) return { compatibility: null }
  if (applyFilter) {
    await narrow(question)
    return { compatibility: true }
  }
  if (hasMeasurementFilter(filters)) return fits(isMeasurementCompatible({ filters, measurements }))
  if (!fipeCode || !filtered) return { compatibility: null }
  if (hasItems && fipeCode === anyVehicle) throw misfit('genericProduct')
  return fits(Boolean(hasItems))
}

async function narrow({
  fipeCode,
  measurements = [],
  isTireCategory,
  makeGarageRequest,
}: CompatibilityQuestion) {
  const filters = isTireCategory
    ? measurements.map(({ value }) => ({ id: measureId, value }))
    : [{ id: codeId, value: fipeCode ?? '' }]
  const query = filters.map((filter) => `&filter=${JSON.stringify(filter)}`).join('')
  try {
    await makeGarageRequest(query, filters, fipeCode)
  } catch (failure) {
    logFailure('onPressSeeCompatibility error - ', failure)
    throw misfit('incompatibleWarning')
  }
}

function fits(compatibility: boolean) {
  if (!compatibility) throw misfit('incompatibleWarning')
  return { compatibility }
}

const misfit = (errorType: 'incompatibleWarning' | 'genericProduct') =>
  Object.assign(new Error(errorType), { errorType })
