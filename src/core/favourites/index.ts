export { useFavourites } from './useFavourites'
export { useRemovals } from './useRemovals'
