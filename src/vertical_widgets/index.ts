export { AutomotiveGarage, type AutomotiveGarageProps } from './garage/AutomotiveGarage'
export { AutomotiveGarageTabs } from './garage/AutomotiveGarageTabs'
export {
  hasMeasurementFilter,
  isMeasurementCompatible,
  onPressSeeCompatibility,
  type CompatibilityQuestion,
  type GarageRequest,
  type VehicleFilter,
} from './garage/compatibility'
export { AutomotiveModal } from './garage/AutomotiveModal'
export { CarSelectComponent } from './garage/CarSelectComponent'
export { GarageNotice } from './garage/GarageNotice'
export { GarageSymbol } from './garage/GarageSymbol'
export { MiniGarage } from './garage/MiniGarage'
export { MissingVehicles } from './garage/MissingVehicles'
export { useDialog } from './garage/useDialog'
export { useForEach } from './garage/useForEach'
export { useGarage } from './garage/useGarage'
export { isKnown, ownerKey } from './garage/useOwner'
export { loadCategories, loadCommonCategories, type PartCategory } from './vehicles/compatibleParts'
export { findVehicle } from './vehicles/findVehicle'
export { vehicleName, type Owner, type Vehicle, type VehicleChoice } from './vehicles/vehicle'
export { vehicleMemory } from './vehicles/vehicleMemory'
export { AutomotiveCombo } from './tyre_finder/AutomotiveCombo'
export { ToysFilter, type ToysFilterProps } from './toys/ToysFilter'
export type { ToysSearch } from './toys/toysRules'
export { CrossCupom, type CouponHandle } from './coupon/CrossCupom'
export { BabyLayetteForm } from './layette/BabyLayetteForm'
export { BabyLayetteHeader, type BabyLayetteHeaderProps } from './layette/BabyLayetteHeader'
