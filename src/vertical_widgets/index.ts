export {
  hasMeasurementFilter,
  isMeasurementCompatible,
  onPressSeeCompatibility,
  type CompatibilityQuestion,
  type GarageRequest,
  type VehicleFilter,
} from './compatibility'
