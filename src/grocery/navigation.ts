import { createNavigation } from '../core/navigation'

export type GroceryRoute = 'HOME' | 'WEBVIEW' | 'ADDRESS_FORM'

/** The moves between the grocery's screens. */
export const groceryNavigation = createNavigation<GroceryRoute>()
