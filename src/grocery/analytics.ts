import { createEmitter } from '../core/events'
import type { Market } from './markets/marketRecords'

/** What customers do in the grocery, by the names under which it is told. */
type GroceryEvents = {
  request_error: { type: string; status?: number; data?: string }
  webview: { type?: string; params?: unknown }
  visit_store: { store: Market }
  update_address: Partial<
    Record<'city' | 'state' | 'street' | 'postalCode' | 'neighborhood' | 'aditionalInfo', string>
  >
  insert_code_postal: { postal_code?: string }
  click_button: Record<string, unknown>
}

/** The app itself has no listener: whoever shows the grocery may add one. */
export const groceryAnalytics = createEmitter<GroceryEvents>()
