import { listOf, readText } from '../../core/answers'

/** A vehicle as the group's catalogue of vehicles knows it. */
export type Vehicle = {
  _id: string
  /** Its code in the national table of vehicle prices. */
  fipeCode?: string
  brandName?: string
  model?: string
  yearValue?: string
  price?: string
  /** The measures of the tyres that fit. */
  measurements?: { value: string }[]
}

/** The vehicles of a list; what has no id is none. */
export const readVehicles = listOf<Vehicle>(
  {
    _id: readText,
    fipeCode: readText,
    brandName: readText,
    model: readText,
    yearValue: readText,
    price: readText,
    measurements: listOf({ value: readText }, 'value'),
  },
  '_id',
)

/** The three steps in which a customer names a vehicle. */
export type VehicleChoice = { manufacturer: string; year: string; model: string }

/** Whose garage it is; both are missing while nobody is logged in. */
export type Owner = { id?: string | null; token?: string | null }

export type Garage = {
  /** The vehicles that the customer saved. */
  vehicles: Vehicle[]
  /** Those looked at on this phone of late, and not saved. */
  history: Vehicle[]
  /** The one that widgets speak of. */
  selected?: Vehicle
  /** The customer's vehicles could not be loaded: there may be more than these. */
  isIncomplete?: boolean
}

export const vehicleName = ({ brandName, model }: Partial<Vehicle> = {}) =>
  [brandName, model].filter(Boolean).join(' ')
