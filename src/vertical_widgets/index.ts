export { AutomotiveGarageTabs, type GarageTabsProps } from './garage/AutomotiveGarageTabs'
export { AutomotiveCombo, type AutomotiveComboProps } from './tyre_finder/AutomotiveCombo'
export { AutomotiveGarage, type AutomotiveGarageProps } from './garage/AutomotiveGarage'
export { MiniGarage } from './garage/MiniGarage'
export {
  hasMeasurementFilter,
  isMeasurementCompatible,
  onPressSeeCompatibility,
  type CompatibilityQuestion,
  type GarageRequest,
  type VehicleFilter,
} from './garage/compatibility'
