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
export { MiniGarage } from './garage/MiniGarage'
export { AutomotiveCombo } from './tyre_finder/AutomotiveCombo'
export { ToysFilter, type ToysFilterProps } from './toys/ToysFilter'
export type { ToysSearch } from './toys/toysRules'
export { CrossCupom, type CouponHandle } from './coupon/CrossCupom'
export { BabyLayetteForm } from './layette/BabyLayetteForm'
export { BabyLayetteHeader, type BabyLayetteHeaderProps } from './layette/BabyLayetteHeader'
