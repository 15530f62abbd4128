export { useFavourites } from './useFavourites'
