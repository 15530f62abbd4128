import { useGrocery } from '../store/GroceryState'

/** The chosen type of market; all of them, once there is none of it near. */
export const useCurrentType = () =>
  useGrocery(({ store }) => (store.types.some(({ id }) => id === store.currentType) ? store.currentType : 0))
