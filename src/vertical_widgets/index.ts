export { AutomotiveGarage, type AutomotiveGarageProps } from './garage/AutomotiveGarage'
export { AutomotiveGarageTabs, type GarageTabsProps } from './garage/AutomotiveGarageTabs'
export {
  hasMeasurementFilter,
  isMeasurementCompatible,
  onPressSeeCompatibility,
  type CompatibilityQuestion,
  type GarageRequest,
  type VehicleFilter,
} from './garage/compatibility'
export { MiniGarage } from './garage/MiniGarage'
export { AutomotiveCombo, type AutomotiveComboProps } from './tyre_finder/AutomotiveCombo'
