import { LoadingSpinner } from '../../../src/brand_views'
import type { Specimens } from '../specimen'

/** Shows the running brand, which `&brand=` in the address selects. */
export const specimens: Specimens = {
  large: <LoadingSpinner />,
  small: <LoadingSpinner size="small" />,
  secondary: <LoadingSpinner color="secondary" />,
  'own colour': <LoadingSpinner color="#2f9e6b" />,
}
