export { savedByVisitor } from './savedByVisitor'
export { useFavourites } from './useFavourites'
export { announceSaved, useSavedChanges } from './useSavedChanges'
